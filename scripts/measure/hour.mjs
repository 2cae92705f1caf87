import { holdClocks, installClock, openRide } from './ride.mjs';

const POLL_SECONDS = 5;
const POLLS_IN_5_MINUTES = 60;

/** What the page holds after an hour of following a ride, against what it held after five minutes. */
export async function measureHour(tell, phone) {
  const page = await openRide(phone, { status: 'inProgress', prepare: installClock(phone) });
  await page.waitForTimeout(3000);
  const clocks = await holdClocks(phone, page);
  const browser = await page.context().newCDPSession(page);

  // Frame by frame the map would be drawn 200,000 times: a few frames per poll do.
  const poll = () => clocks.pass(POLL_SECONDS, { framesMs: 100 });
  for (let at = 0; at < POLLS_IN_5_MINUTES; at += 1) await poll();
  const early = await weighRecords(browser);
  for (let at = POLLS_IN_5_MINUTES; at < 12 * POLLS_IN_5_MINUTES; at += 1) await poll();
  const late = await weighRecords(browser);
  tell('memory after an hour of a ride / after 5 minutes', Number((late / early).toFixed(3)), 1.1);
}

/** Bytes of the app's own records. What the engine compiles and notes down grows for a long time. */
async function weighRecords(browser) {
  const parts = [];
  const take = ({ chunk }) => parts.push(chunk);
  browser.on('HeapProfiler.addHeapSnapshotChunk', take);
  await browser.send('HeapProfiler.takeHeapSnapshot', { reportProgress: false });
  browser.off('HeapProfiler.addHeapSnapshotChunk', take);

  const { snapshot, nodes } = JSON.parse(parts.join(''));
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [type, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let at = 0; at < nodes.length; at += fields.length) {
    const kind = types[0][nodes[at + type]];
    if (!['code', 'native', 'synthetic'].includes(kind)) bytes += nodes[at + size];
  }
  return bytes;
}

// npm run measure
// What riders feel of speed, in numbers that a busy machine changes little, beside their aims.
// `npm run measure hour driving` takes some of them.
import { spawnSync } from 'node:child_process';
import path from 'node:path';
import { Phone } from '../../journeys/Phone.ts';
import { measureDriving } from './driving.mjs';
import { countFirstPicture } from './firstPicture.mjs';
import { measureHour } from './hour.mjs';
import { measureRedraws } from './redraws.mjs';

const measures = {
  code: measureCode,
  redraws: measureRedraws,
  hour: measureHour,
  driving: measureDriving,
};
const wanted = process.argv.slice(2);
const unknown = wanted.filter((name) => !(name in measures));
if (unknown.length > 0) {
  console.error(`There is ${Object.keys(measures).join(', ')}, but no ${unknown.join(', ')}.`);
  process.exit(1);
}

for (const name of wanted.length > 0 ? wanted : Object.keys(measures)) {
  // Rides are so slow that one outlasts the hour.
  const options = ['--seed', 'calm', ...(name === 'hour' ? ['--speed', '0.02'] : [])];
  const phone = name === 'code' ? undefined : await Phone.start({ options });
  try {
    await measures[name](tell, phone);
  } finally {
    await phone?.close();
  }
}

function tell(what, value, aim) {
  const isMet = aim === undefined || value <= aim;
  if (!isMet) process.exitCode = 1;
  const aimed = aim === undefined ? '' : ` (aim: at most ${aim})`;
  console.log(`${isMet ? '✓' : '✗'} ${what}: ${value}${aimed}`);
}

async function measureCode() {
  const sizes = run('build.mjs', 'android', '--if-changed');
  const found = /([\d.]+) MB, ([\d.]+) MB/.exec(sizes);
  if (found) {
    tell('Android bytecode in MB', Number(found[1]), 6.6);
    tell('the same gzipped', Number(found[2]), 2.8);
  } else console.log(sizes.trim());
  const { calls, loaded, modules } = await countFirstPicture();
  tell(`function calls until the first picture, from ${loaded} of ${modules} modules`, calls);
}

function run(script, ...args) {
  const { status, stdout, stderr } = spawnSync(
    process.execPath,
    [path.join(import.meta.dirname, '..', script), ...args],
    { encoding: 'utf8' },
  );
  if (status !== 0) throw new Error(stderr);
  return stdout;
}

import { Reply } from './frame/Reply';

/** The app at a phone's size, beside buttons that steer the stand-in. */
export const deskPage = (hosts: { global: string; regional: string }): Reply =>
  Reply.html(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>The app on a desk</title>
<style>
  body { margin: 0; min-height: 100vh; display: flex; gap: 40px; align-items: center; justify-content: center; background: #e9edf3; font: 16px/1.4 system-ui; color: #1c2136 }
  iframe { width: 412px; height: min(915px, 94vh); border: 10px solid #1c2136; border-radius: 36px; background: white }
  aside { display: grid; gap: 10px; width: 260px }
  h1 { font-size: 18px; margin: 0 0 6px }
  button { font: inherit; padding: 12px 16px; border: 0; border-radius: 10px; background: white; text-align: left; cursor: pointer }
  button:hover { background: #f5f6fa }
  button[aria-pressed=true] { background: #1c2136; color: white }
  output { min-height: 3em; color: #63709c }
</style>
<iframe src="/" title="The app" allow="geolocation"></iframe>
<aside>
  <h1>The other side</h1>
  <button data-call="POST rides">Book a ride</button>
  <button data-call="POST clock/advance" data-body='{"seconds":60}'>A minute later</button>
  <button data-cancel>Cancel the ride from the office</button>
  <button data-scenario="offline" aria-pressed="false">No network</button>
  <button data-scenario="slow" aria-pressed="false">Slow network</button>
  <button data-call="POST reset">Start over</button>
  <output></output>
</aside>
<script>
  const control = ${JSON.stringify(hosts.regional)} + '/control/';
  const output = document.querySelector('output');
  const call = async (method, path, body) => {
    const answer = await fetch(control + path, { method, body: body && JSON.stringify(body) });
    const text = await answer.text();
    const record = text ? JSON.parse(text) : {};
    if (!answer.ok) throw new Error(record.message);
    return record;
  };
  const cancelRide = async () => {
    const { data } = await call('GET', 'records/requests');
    const ride = data.filter(({ status }) => ['processing', 'accepted', 'arriving', 'inProgress'].includes(status)).pop();
    if (!ride) throw new Error('No ride is under way.');
    await call('POST', 'requests/' + ride.id + '/status', { status: 'cancelled', cancelledBy: 'admin', reason: 'other' });
  };
  const press = (button) => {
    const { call: named, body, scenario, cancel } = button.dataset;
    if (cancel !== undefined) return cancelRide();
    if (named) return call(...named.split(' '), body ? JSON.parse(body) : {});
    const isOn = button.getAttribute('aria-pressed') === 'true';
    button.setAttribute('aria-pressed', !isOn);
    return call(isOn ? 'DELETE' : 'PUT', 'scenarios/' + scenario, isOn ? undefined : {});
  };
  document.querySelector('aside').addEventListener('click', async ({ target }) => {
    if (target.tagName !== 'BUTTON') return;
    output.textContent = '';
    try { await press(target); output.textContent = 'Done.'; }
    catch (error) { output.textContent = error.message; }
  });
</script>
</html>`);

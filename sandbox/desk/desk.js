const { control, phoneNumber, positions } = globalThis.APP_CONFIG;
const APP = '/?desk';
const HOUR = 3600;
const RUNNING = ['processing', 'accepted', 'arriving', 'inProgress', 'serviceDisruption'];

const find = (id) => document.getElementById(id);
const phone = document.querySelector('iframe');
const switches = [...document.querySelectorAll('[role=switch]')];
let ride;

/** How far the stand-in's clock is ahead of this machine's. The phone's page reads it. */
globalThis.aheadMs = 0;
/** Where the rider stands: at the pickup, or in the middle of the agency's area. */
globalThis.findPosition = () => {
  const [longitude, latitude] =
    ride?.requestedPickupLocation.coordinates ??
    positions[readSignIn()?.organization.id] ??
    positions.usual;
  return { longitude, latitude };
};

async function call(method, path, body = {}) {
  const content = method === 'GET' ? undefined : JSON.stringify(body);
  const answer = await fetch(control + path, { method, body: content }).catch(() => {
    throw new Error('The stand-in has stopped. Start it again with “npm start”.');
  });
  const text = await answer.text();
  const record = text && JSON.parse(text);
  if (!answer.ok) throw new Error(record.message);
  return record;
}

/** What the app keeps of a sign-in; null without one. */
function readSignIn() {
  const stored = JSON.parse(localStorage.getItem('credentials/AuthenticatorStore'));
  return stored?.userOrgToken ? stored : null;
}

async function show() {
  const [{ now }, codes, scenarios, rides] = await Promise.all(
    ['clock', 'codes', 'scenarios', 'records/requests'].map((path) => call('GET', path)),
  );
  const secondsAhead = now - Math.floor(Date.now() / 1000);
  // Both clocks count whole seconds, so one second more or less is none.
  if (Math.abs(secondsAhead * 1000 - globalThis.aheadMs) > 1000) {
    globalThis.aheadMs = secondsAhead * 1000;
  }

  const signIn = readSignIn();
  showSignIn(signIn, Object.values(codes).at(-1));
  ride = rides
    .filter(({ riderId }) => riderId === signIn?.userId)
    .findLast(({ requestedPickupTs }) => Math.abs(requestedPickupTs - now) < HOUR);
  const isRunning = RUNNING.includes(ride?.status);
  find('rideState').textContent = signIn
    ? describeRide(ride, now)
    : 'Sign in first. The ride then shows on the phone.';
  find('book').disabled = !signIn || isRunning;
  find('letPass').disabled = !signIn;
  find('cancel').disabled = !isRunning;
  for (const each of switches) each.ariaChecked = `${each.dataset.scenario in scenarios}`;
}

function showSignIn(signIn, code = '') {
  find('signedOut').hidden = !!signIn;
  find('signedIn').hidden = !signIn;
  if (signIn) find('signedIn').textContent = `You ride with ${signIn.organization.name}.`;
  find('code').hidden = !code;
  find('codeHint').textContent = code
    ? 'And this is the code:'
    : 'The code shows here as soon as the phone asks for it.';
  find('code').textContent = code;
}

function describeRide(request, now) {
  const minutesTo = (ts) => `${Math.max(1, Math.floor((ts - now) / 60))} min`;
  switch (request?.status) {
    case 'processing':
      return 'Looking for a vehicle.';
    case 'accepted':
      return `The vehicle is on its way and reaches the pickup in ${minutesTo(request.pickupEta)}.`;
    case 'arriving':
      return 'The vehicle is arriving at the pickup.';
    case 'inProgress':
      return `On board, ${minutesTo(request.dropoffEta)} to the drop-off.`;
    case 'serviceDisruption':
      return 'The vehicle broke down. Another one is coming.';
    case 'completed':
      return 'The ride is over, and the phone asks how it was.';
    case 'cancelled':
      return request.cancellationDetails.cancelledBy === 'rider'
        ? 'The rider has cancelled it.'
        : 'The office has cancelled it.';
    case 'noDriversAvailable':
      return 'No vehicle was found.';
    default:
      return 'None is under way. Book one, and watch it come on the phone.';
  }
}

const actions = {
  book: () => call('POST', 'rides', { riderId: readSignIn().userId }),
  letPass: () => call('POST', 'clock/advance', { seconds: 60 }),
  cancel: () => call('POST', `requests/${ride.id}/status`, { status: 'cancelled' }),
  async startOver() {
    await call('POST', 'reset', { seed: 'calm' });
    // Nothing of the app runs while its storage is cleared, or it would write its sign-in back.
    await open('about:blank');
    localStorage.clear();
    await open(APP);
  },
};

const open = (address) =>
  new Promise((resolve) => {
    phone.addEventListener('load', resolve, { once: true });
    phone.src = address;
  });

function turn({ dataset, ariaChecked }) {
  const method = ariaChecked === 'true' ? 'DELETE' : 'PUT';
  return call(method, `scenarios/${dataset.scenario}`);
}

async function copy(button) {
  await navigator.clipboard.writeText(button.textContent);
  button.classList.add('isDone');
  setTimeout(() => button.classList.remove('isDone'), 2000);
}

function tell(sentence) {
  find('notice').textContent = sentence;
  find('notice').hidden = !sentence;
}

document.querySelector('main').addEventListener('click', async ({ target }) => {
  const button = target.closest('button');
  if (!button) return;
  try {
    tell('');
    if (button.className === 'copied') return await copy(button);
    await (actions[button.id] ?? turn)(button);
    await show();
    phone.contentWindow.endMinute?.();
  } catch (error) {
    tell(error.message);
  }
});

let hasStopped = false;
async function keepShowing() {
  try {
    await show();
    if (hasStopped) tell('');
    hasStopped = false;
  } catch (error) {
    hasStopped = true;
    tell(error.message);
  }
  setTimeout(keepShowing, 1000);
}

find('phoneNumber').textContent = phoneNumber;
await keepShowing();
phone.src = APP;

import { findOpen, press, waitFor } from './finger.js';

const { control, phoneNumber, positions } = globalThis.APP_CONFIG;
const APP = '/?desk';
const ACCOUNT_BUTTON = '[data-testid=homeUserButton]';
/** Only home has it. */
const TRIPS_BUTTON = '[data-testid=scheduledTripsButton]';
const SIGN_IN = 'credentials/AuthenticatorStore';
const HOUR = 3600;
const DAY = 24 * HOUR;
const RUNNING = ['processing', 'accepted', 'arriving', 'inProgress', 'serviceDisruption'];

const find = (id) => document.getElementById(id);
const phone = document.querySelector('iframe');
const switches = [...document.querySelectorAll('[role=switch]')];
const steering = [...document.querySelectorAll('#steering button')];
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
  const stored = JSON.parse(localStorage.getItem(SIGN_IN));
  return stored?.userOrgToken ? stored : null;
}

async function show() {
  const signIn = readSignIn();
  const [{ now }, codes, scenarios, rides] = await Promise.all([
    call('GET', 'clock'),
    call('GET', 'codes'),
    call('GET', 'scenarios'),
    signIn ? readRecords('requests') : [],
  ]);
  const secondsAhead = now - Math.floor(Date.now() / 1000);
  // Both clocks count whole seconds, so one second more or less is none.
  if (Math.abs(secondsAhead * 1000 - globalThis.aheadMs) > 1000) {
    globalThis.aheadMs = secondsAhead * 1000;
  }

  showSignIn(signIn, Object.values(codes).at(-1));
  ride = rides.findLast(({ requestedPickupTs }) => Math.abs(requestedPickupTs - now) < HOUR);
  find('rideState').textContent = ride ? describeRide(ride, now) : describeWays(signIn);
  for (const each of steering) each.disabled = !isRunning();
  for (const each of switches) each.ariaChecked = `${each.id in scenarios}`;
}

const isRunning = () => RUNNING.includes(ride?.status);
const readRecords = (type) => call('GET', `records/${type}?riderId=${readSignIn().userId}`);

function showSignIn(signIn, code) {
  find('agency').textContent = signIn
    ? `You ride with ${signIn.organization.name}.`
    : 'Choose an organization on the phone.';
  find('code').textContent = code ?? 'Your code will appear here.';
  find('code').disabled = !code;
}

const describeWays = (signIn) =>
  signIn
    ? 'A ride on its way is steered here: let time pass, or cancel it.'
    : 'The three above sign you in first. The two below work during a ride.';

function describeRide(request, now) {
  const minutesTo = (ts) => `${Math.max(1, Math.floor((ts - now) / 60))} min`;
  switch (request.status) {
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
      return request.shouldRiderReview
        ? 'The ride is over, and the phone asks how it was.'
        : 'The ride is over.';
    case 'cancelled':
      return request.cancellationDetails.cancelledBy === 'rider'
        ? 'The rider has cancelled it.'
        : 'The office has cancelled it.';
    default:
      return 'No vehicle was found.';
  }
}

const actions = {
  async ride() {
    await openHome();
    await show();
    if (!isRunning()) {
      await call('POST', 'rides', { riderId: readSignIn().userId });
      // By then a vehicle has been found.
      await call('POST', 'clock/advance', { seconds: 10 });
      await refresh();
    }
    await press('[data-testid=activeRequestInfoBar]');
    // Keeps the vehicle and the rider in view. So far the map shows where the rider stands.
    await press('[role=button][aria-selected=false]');
  },
  async trip() {
    await openHome();
    const { now } = await call('GET', 'clock');
    const isTomorrow = ({ status, requestedPickupTs }) =>
      status === 'accepted' && Math.abs(requestedPickupTs - now - DAY) < 16 * HOUR;
    const trip =
      (await readRecords('requests')).find(isTomorrow) ??
      (await call('POST', 'rides', { riderId: readSignIn().userId, pickupTs: now + DAY }));
    await press(TRIPS_BUTTON);
    await press('[role=button]', (text) => text.includes(trip.scheduledPickupAddress));
  },
  async ticket() {
    await openHome();
    const { now } = await call('GET', 'clock');
    const [ticket] = await readRecords('ticketInstances');
    const isValid = { activatedTs: now, expiryTs: now + HOUR, cancelledTs: null };
    if (ticket) await call('PATCH', `records/ticketInstances/${ticket.id}`, isValid);
    await press(ACCOUNT_BUTTON);
    // German alone has another word for them, and calls the passes below “Tickets”.
    const tickets = navigator.language.startsWith('de') ? 'Fahrscheine' : 'Tickets';
    await press('[role=button]', (text) => text === tickets);
    if (ticket) await press('[role=button]:has([data-testid=ticketImage])');
  },
  letPass: () => call('POST', 'clock/advance', { seconds: 60 }),
  cancel: () => call('POST', `requests/${ride.id}/status`, { status: 'cancelled' }),
  async startOver() {
    await call('POST', 'reset', { seed: 'calm' });
    await restart(() => localStorage.clear());
  },
};

/** Every way begins at home. */
async function openHome() {
  if (isOn(find('offline'))) throw new Error('Please turn off “No network” first.');
  if (!readSignIn()) {
    const { stored } = await call('POST', 'tokens');
    await restart(() => localStorage.setItem(SIGN_IN, JSON.stringify(stored)));
  } else if ((await skipReview()) || !findOpen(TRIPS_BUTTON)) await open(APP);
  // In a narrow window it lies above the buttons.
  phone.scrollIntoView({ block: 'nearest' });
  await waitFor(TRIPS_BUTTON);
}

/** The question how a ride was would soon cover home. Tells whether there was one. */
async function skipReview() {
  const rides = (await readRecords('requests')).filter(
    ({ shouldRiderReview }) => shouldRiderReview,
  );
  for (const { id } of rides) {
    await call('PATCH', `records/requests/${id}`, { shouldRiderReview: false });
  }
  return rides.length > 0;
}

/** Nothing of the app runs while its storage changes, or it would write its own state back. */
async function restart(changeStorage) {
  await open('about:blank');
  changeStorage();
  await open(APP);
}

const open = (address) =>
  new Promise((resolve) => {
    phone.addEventListener('load', resolve, { once: true });
    phone.src = address;
  });

const isOn = ({ ariaChecked }) => ariaChecked === 'true';

async function turn(button) {
  // Whoever isn't signed in would see nothing of it. During a ride it shows best.
  if (!isOn(button) && !readSignIn()) await actions.ride();
  await call(isOn(button) ? 'DELETE' : 'PUT', `scenarios/${button.id}`);
}

/** What has changed shows here and on the phone, which would notice within a minute by itself. */
async function refresh() {
  await show();
  phone.contentWindow.catchUp?.();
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

async function answer(button) {
  button.ariaBusy = 'true';
  try {
    tell('');
    if (button.className === 'copied') return await copy(button);
    await (actions[button.id] ?? turn)(button);
    await refresh();
  } catch (error) {
    tell(error.message);
  } finally {
    button.ariaBusy = 'false';
  }
}

/** One after the other: the phone is led to one thing at a time. */
let answers = Promise.resolve();
document.querySelector('main').addEventListener('click', ({ target }) => {
  const button = target.closest('button');
  if (button && button.ariaBusy !== 'true') answers = answers.then(() => answer(button));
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

find('proof').textContent = phoneNumber
  ? 'You sign in with this number:'
  : 'You sign in by saying who you are.';
find('phoneNumber').textContent = phoneNumber;
find('phoneNumber').hidden = !phoneNumber;
await keepShowing();
phone.src = APP;

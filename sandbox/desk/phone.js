/**
 * Runs in the phone's page before the app does. The app then lives in the time of the stand-in and
 * stands where vehicles drive, wherever this browser is.
 */
const desk = window.parent;
const RealDate = Date;
const { setTimeout: begin, clearTimeout: end } = window;
const minuteTimers = new Map();

window.Date = class extends RealDate {
  static now = () => RealDate.now() + desk.aheadMs;
  constructor(...given) {
    super(...(given.length > 0 ? given : [RealDate.now() + desk.aheadMs]));
  }
};

window.setTimeout = (run, ms, ...given) => {
  const id = begin(() => {
    minuteTimers.delete(id);
    run(...given);
  }, ms);
  if (ms === 60_000) minuteTimers.set(id, () => run(...given));
  return id;
};
window.clearTimeout = (id) => {
  minuteTimers.delete(id);
  end(id);
};
/**
 * Tells the app at once where the rider is, and does what it does once a minute: among it, it asks
 * for the rider's trips.
 */
window.catchUp = () => {
  tellPosition();
  for (const [id, run] of [...minuteTimers]) {
    window.clearTimeout(id);
    run();
  }
};

const findPosition = () => ({
  coords: { ...desk.findPosition(), accuracy: 10 },
  timestamp: Date.now(),
});
const watchers = new Map();
const tellPosition = () => watchers.forEach((tell) => tell(findPosition()));
setInterval(tellPosition, 5000);
Object.defineProperty(navigator, 'geolocation', {
  value: {
    getCurrentPosition: (tell) => begin(() => tell(findPosition())),
    watchPosition: (tell) => {
      const id = begin(() => tell(findPosition()));
      watchers.set(id, tell);
      return id;
    },
    clearWatch: (id) => watchers.delete(id),
  },
});
navigator.permissions.query = async () => ({ state: 'granted' });

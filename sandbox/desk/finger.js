/** A finger on the phone. It presses what a rider would press, so that one sees the way there. */
const phone = document.querySelector('iframe');
const PATIENCE_MS = 30_000;
const LOOK_MS = 150;
const SHOWN_MS = 450;
const ALERT_BUTTON = '[data-testid=alert] [role=button]';

/**
 * Presses the first control that `selector` finds and whose text is meant, as soon as it lies open
 * and rests, until the press has shown: no such control is left in sight. The phone may speak any
 * language, so only texts that are the same in all can tell a control.
 */
export function press(selector, isMeant) {
  let isPressed = false;
  let before = '';
  return until(async () => {
    const control = findOpen(selector, isMeant);
    if (!control) return isPressed;
    const place = middleOf(control).join();
    const isResting = place === before;
    before = place;
    if (!isResting) return false;

    isPressed = (await tap(selector, isMeant)) || isPressed;
    await pause(LOOK_MS * 4);
    return false;
  });
}

export const waitFor = (selector) => until(() => findOpen(selector));

async function until(isDone) {
  const end = Date.now() + PATIENCE_MS;
  while (!(await isDone())) {
    if (Date.now() > end) {
      throw new Error('The phone doesn’t get there. Try again, or start over.');
    }
    // One may come at any moment, such as when the office has cancelled the ride.
    if (findOpen(ALERT_BUTTON)) await tap(ALERT_BUTTON);
    await pause(LOOK_MS);
  }
}

/** Only what lies open can be pressed: screens left behind stay beneath the one that shows. */
export function findOpen(selector, isMeant = () => true) {
  const page = phone.contentDocument;
  return [...page.querySelectorAll(selector)].find(
    (control) =>
      isMeant(control.textContent) && control.contains(page.elementFromPoint(...middleOf(control))),
  );
}

function middleOf(control) {
  const { x, y, width, height } = control.getBoundingClientRect();
  return [x + width / 2, y + height / 2];
}

/** Presses what lies open, and tells whether it still did when the finger came down. */
async function tap(selector, isMeant) {
  await show(middleOf(findOpen(selector, isMeant)));
  // Meanwhile the app may have drawn it anew, or something may have slid over it.
  const control = findOpen(selector, isMeant);
  control?.click();
  return !!control;
}

async function show([x, y]) {
  const tip = phone.contentDocument.createElement('div');
  tip.style = `position: fixed; left: ${x - 24}px; top: ${y - 24}px; width: 48px; height: 48px;
    border-radius: 24px; background: rgb(11 107 184 / 45%); pointer-events: none`;
  phone.contentDocument.body.append(tip);
  const steps = [{ scale: 1.6, opacity: 0 }, { scale: 1, opacity: 1, offset: 0.6 }, { scale: 0.8 }];
  await tip.animate(steps, SHOWN_MS).finished;
  tip.remove();
}

const pause = (ms) => new Promise((resolve) => setTimeout(resolve, ms));

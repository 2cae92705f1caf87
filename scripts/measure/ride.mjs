/** A page of a signed-in rider whose ride is under way, at home or on the ride's map. */
export async function openRide(phone, { seed = 'calm', isOnMap = true, status, prepare } = {}) {
  await phone.control('POST', 'reset', { seed });
  await phone.uncoverHome();
  const { id } = await phone.control('POST', 'rides');
  if (status) await phone.control('POST', `requests/${id}/status`, { status });
  else await phone.control('POST', 'clock/advance', { seconds: 60 });

  const page = await openHome(phone, prepare);
  await page.getByTestId('activeRequestInfoBar').waitFor();
  if (isOnMap) {
    await page.getByTestId('activeRequestInfoBar').click();
    await page.getByTestId('vehicle-marker').waitFor();
  }
  return page;
}

/** A page of a signed-in rider. `prepare` gets it before the app is there. */
export async function openHome(phone, prepare) {
  const context = await phone.install(
    {},
    {
      ...(await phone.signInDocument()),
      OnboardingStore: JSON.stringify({ showFirstOnboarding: false }),
    },
  );
  const page = await context.newPage();
  await prepare?.(page);
  await page.goto(phone.hosts.app);
  return page;
}

/** Both clocks stand still from now on, and go on together by `pass`. */
export async function holdClocks(phone, page) {
  await phone.control('PUT', 'clock', { frozen: true });
  await page.clock.pauseAt(new Date((await page.evaluate(() => Date.now())) + 1000));
  const settle = watchCalls(page);
  return {
    async pass(seconds, { isPlatformToo = true, framesMs = seconds * 1000 } = {}) {
      if (isPlatformToo) await phone.control('POST', 'clock/advance', { seconds });
      if (framesMs < seconds * 1000) await page.clock.fastForward(seconds * 1000 - framesMs);
      await page.clock.runFor(framesMs);
      await settle();
    },
  };
}

/** The page's time is the platform's, and can be held. */
export const installClock = (phone) => async (page) => {
  const { now } = await phone.control('GET', 'clock');
  await page.clock.install({ time: new Date(now * 1000) });
};

/** Waits until no call of the page is under way. */
function watchCalls(page) {
  const open = new Set();
  page.on('request', (request) => open.add(request));
  for (const end of ['requestfinished', 'requestfailed']) page.on(end, (each) => open.delete(each));
  return async () => {
    // What an answer sets off begins a moment later.
    for (let quiet = 0; quiet < 3; quiet = open.size === 0 ? quiet + 1 : 0) {
      await page.evaluate(
        () =>
          new Promise((resolve) => {
            const { port1, port2 } = new MessageChannel();
            port1.onmessage = resolve;
            port2.postMessage(0);
          }),
      );
    }
  };
}

import { takeAndroidPhone } from './takeAndroidPhone';

const taken = takeAndroidPhone();

test('every part of the code loads', () => {
  const { phone } = taken;
  const { engine } = phone.openApp();
  engine.hasOtherModules = true;
  // Its replacement asks for it while it loads.
  void engine.app.structuredClone;
  for (const [, id] of phone.code.matchAll(/^\},(\d+),\[.*\]\);$/gm)) engine.app.__r(Number(id));
});

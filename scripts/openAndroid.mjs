// node scripts/openAndroid.mjs [--count]
// Opens the code of the last Android build without a phone: every module must load, and the first
// picture must show. What the phone would answer is made up, and as little as will do. `--count`
// loads only what the app asks for, and tells how much ran until the first picture.
import { readFileSync } from 'node:fs';
import { Session } from 'node:inspector/promises';
import { createRequire } from 'node:module';
import path from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';
import vm from 'node:vm';

const root = path.join(import.meta.dirname, '..');
const require = createRequire(import.meta.url);
const { buildFolder } = require('./brand.cjs');
const isCounting = process.argv.includes('--count');
const failures = [];
const views = [];

/** Answers what it is told to, and to every other call nothing. */
const answer = (known = {}) =>
  new Proxy(known, {
    get: (_, name) =>
      name in known || typeof name === 'symbol' || name === 'then' ? known[name] : function () {},
  });
const answerByName = (known, others) =>
  new Proxy(known, { get: (_, name) => (name in known ? known[name] : (known[name] = others())) });

const size = { width: 360, height: 740, scale: 3, fontScale: 1 };
const insets = { top: 24, left: 0, right: 0, bottom: 0 };
const frame = { x: 0, y: 0, width: 360, height: 740 };
const constants = (values) => answer({ getConstants: () => values });
const modules = answerByName(
  {
    EXDevLauncher: null,
    DeviceInfo: constants({ Dimensions: { window: size, screen: size } }),
    NativeMicrotasksCxx: answer({ queueMicrotask }),
    NativePerformanceCxx: answer({ getSupportedPerformanceEntryTypes: () => [] }),
    PlatformConstants: constants({ Version: 34, reactNativeVersion: {} }),
    PlatformLocalStorage: answer({
      multiGet: (keys, tell) => tell(null, keys.map((key) => [key, null])), // prettier-ignore
    }),
    RNCSafeAreaContext: constants({ initialWindowMetrics: { insets, frame } }),
    SourceCode: constants({ scriptURL: 'file:///app' }),
  },
  () => constants({}),
);

const { exp: configuration } = require('expo/config').getConfig(root);
class Shared {
  addListener = () => ({ remove() {} });
}
const expoModules = answerByName(
  {
    ExpoCrypto: answer({ randomUUID: () => '8d6e0f3a-1f2b-4c3d-8e4f-5a6b7c8d9e0f' }),
    ExpoLocalization: answer({
      getLocales: () => [{ languageTag: 'en-US', languageCode: 'en' }],
      getCalendars: () => [{ timeZone: 'America/Vancouver' }],
    }),
    ExpoUpdates: answer({ isEnabled: false, manifest: null, manifestString: null }),
    ExponentConstants: answer({ manifest: JSON.stringify(configuration) }),
  },
  () => answer(new Shared()),
);

const phone = {
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  ...{ queueMicrotask, TextEncoder, TextDecoder, TransformStream, performance },
  console: { ...console, log() {}, warn() {}, info() {}, debug() {}, error() {} },
  requestAnimationFrame: (draw) => setTimeout(draw, 16),
  RN$Bridgeless: true,
  RN$registerCallableModule() {},
  // What is only remarked upon, arrives here too.
  RN$handleException: (error) => error.name === 'console.error' || failures.push(error),
  HermesInternal: answer({ getRuntimeProperties: () => ({}) }),
  __turboModuleProxy: (name) => modules[name],
  nativeModuleProxy: modules,
  __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
  __reanimatedModuleProxy: answer(),
  __nativeComponentRegistry__hasComponent: () => true,
  nativeFabricUIManager: answer({
    createNode: (_, name) => views.push(name),
    createChildSet: () => [],
  }),
  expo: {
    ...{ EventEmitter: Shared, SharedObject: Shared, SharedRef: Shared, NativeModule: Shared },
    modules: expoModules,
    getViewConfig: () => ({ validAttributes: {}, directEventTypes: {} }),
  },
};

const code = readFileSync(path.join(buildFolder('android'), '.script.js'), 'utf8');
const inspector = new Session();
if (isCounting) await startCounting();
const app = vm.createContext(vm.constants.DONT_CONTEXTIFY);
Object.assign(app, phone, { global: app });
vm.runInContext(code, app, { filename: 'app' });
// Its replacement asks for it while it loads.
void app.structuredClone;
if (!isCounting) {
  for (const [, id] of code.matchAll(/^\},(\d+),\[.*\]\);$/gm)) vm.runInContext(`__r(${id})`, app);
}
try {
  app.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} });
} catch (error) {
  failures.push(error);
}

const latest = Date.now() + 30_000;
while (!views.includes('RCTImageView') && Date.now() < latest) await wait(isCounting ? 1 : 100);
if (!views.includes('RCTImageView')) failures.push(new Error(`At first only this shows: ${views}`));
for (const { stack } of failures) console.error(stack);
if (isCounting) console.log(await count());
process.exit(failures.length > 0 ? 1 : 0);

async function startCounting() {
  inspector.connect();
  await inspector.post('Profiler.enable');
  await inspector.post('Profiler.startPreciseCoverage', { callCount: true, detailed: false });
}

async function count() {
  const { result } = await inspector.post('Profiler.takePreciseCoverage');
  const { functions } = result.find(({ url }) => url === 'app');
  const calls = functions.reduce((sum, { ranges }) => sum + ranges[0].count, 0);
  const starts = new Set(
    functions
      .filter(({ ranges }) => ranges[0].count > 0)
      .map(({ ranges }) => ranges[0].startOffset),
  );
  const modules = [...code.matchAll(/^__d\(/gm)].map(({ index }) => index + '__d('.length);
  const ran = modules.filter((start) => starts.has(start)).length;
  return `${calls} function calls, ${ran} of ${modules.length} modules`;
}

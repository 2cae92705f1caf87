import vm from 'node:vm';
import type { AndroidPhone } from './AndroidPhone';
import { callNative, isNativeFunction } from './native';

/** What native code offers to the app: functions and values by name. Null: phones lack this module. */
export type NativeModules = Record<string, object | null>;
/** A part of the phone, for an app that opens there. */
export type Facility = (phone: AndroidPhone, engine: Engine) => NativeModules;

type App = typeof globalThis & {
  /** Loads a module of the app's code. */
  __r(id: number): unknown;
  RN$AppRegistry: { runApplication(name: string, parameters: object): void };
};

/** What the app logs is of no interest. `LOUD=1` shows it when a journey fails. */
const quiet = { log() {}, info() {}, debug() {}, warn() {}, error() {}, groupEnd() {}, group() {} };

/** Runs the app's code as the phone's JavaScript engine does, and holds the border to native code. */
export class Engine {
  readonly app = vm.createContext(vm.constants.DONT_CONTEXTIFY) as unknown as App;
  private readonly callables = new Map<string, () => any>();
  private isClosed = false;
  /** Modules that the made-up phone doesn't know are there then, too, and do nothing. */
  hasOtherModules = false;

  /** `failures`: takes what would have ended the app or harmed it on a phone. */
  constructor(readonly failures: unknown[]) {}

  run(code: vm.Script, modules: NativeModules, views: object): void {
    Object.assign(this.app, {
      ...this.timers(),
      ...{ atob, btoa, queueMicrotask, performance, TextEncoder, TextDecoder, TransformStream },
      global: this.app,
      console: process.env.LOUD ? console : quiet,
      HermesInternal: { hasPromise: () => true, getRuntimeProperties: () => ({}) },
      nativeRuntimeScheduler: this.scheduler(),
      // The animation library then does without its second thread.
      jest: {},
      __workletsModuleProxy: new Proxy({}, { get: () => () => ({}) }),
      __reanimatedModuleProxy: new Proxy({}, { get: () => () => {} }),
      _getAnimationTimestamp: () => performance.now(),
      RN$Bridgeless: true,
      RN$registerCallableModule: (name: string, load: () => any) => this.callables.set(name, load),
      // What the app only logs arrives here, too.
      RN$handleException: (error: Error) =>
        error.name === 'console.error' || this.failures.push(error),
      nativeFabricUIManager: views,
      __nativeComponentRegistry__hasComponent: () => true,
      ...this.install(modules),
    });
    try {
      code.runInContext(this.app);
      this.app.RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} });
    } catch (error) {
      this.failures.push(error);
    }
  }

  /** The phone ends the app: nothing of it runs any more, and no answer reaches it. */
  close(): void {
    this.isClosed = true;
  }

  /** Runs something of the app later, as if called from another thread. */
  later(run: () => void, ms = 0): NodeJS.Timeout {
    return setTimeout(() => this.runGuarded(run), ms).unref();
  }

  /** Tells all of the app of an event, such as a press of the phone's back button. */
  emit(event: string, value: unknown = null): void {
    this.call('RCTDeviceEventEmitter', 'emit', event, value);
  }

  /** Tells those who listen to this one Expo module. */
  emitFrom(module: EventEmitter, event: string, value: unknown): void {
    this.later(() => module.emit(event, this.bringIn(value)));
  }

  /** Calls what the app has registered for native code. */
  call(name: string, method: string, ...given: unknown[]): void {
    this.later(() =>
      this.callables.get(name)!()[method](...given.map((each) => this.bringIn(each))),
    );
  }

  /** Objects of ours aren't plain ones to the app: they are made anew on its side. */
  bringIn(value: unknown): unknown {
    if (value instanceof Uint8Array) return new this.app.Uint8Array(value);
    if (value instanceof Error) {
      return Object.assign(new this.app.Error(value.message), { ...value });
    }
    const isPlain =
      typeof value === 'object' &&
      value !== null &&
      [Object.prototype, Array.prototype].includes(Object.getPrototypeOf(value));
    return isPlain ? this.app.JSON.parse(JSON.stringify(value)) : value;
  }

  bringInLater(answer: Promise<unknown>): Promise<unknown> {
    return new this.app.Promise((resolve, reject) => {
      answer.then(
        (value) => this.later(() => resolve(this.bringIn(value))),
        (error: unknown) => this.later(() => reject(this.bringIn(error))),
      );
    });
  }

  /** What isn't caught there ends the app. */
  private runGuarded(run: () => void): void {
    try {
      if (!this.isClosed) run();
    } catch (error) {
      this.failures.push(error);
    }
  }

  private install(modules: NativeModules): object {
    const installed = Object.fromEntries(
      Object.entries(modules).map(([name, module]) => [name, module && this.wrap(name, module)]),
    );
    const all = new Proxy(installed, {
      get: (_, name) => {
        if (name in installed || typeof name === 'symbol') return installed[name as string];
        if (this.hasOtherModules) return silent();
        this.failures.push(new Error(`The made-up phone doesn't know the module "${name}".`));
        return null;
      },
    });
    return {
      __turboModuleProxy: (name: string) => all[name],
      nativeModuleProxy: all,
      expo: {
        ...{ EventEmitter, NativeModule: EventEmitter },
        ...{ SharedObject: EventEmitter, SharedRef: EventEmitter },
        modules: all,
        getViewConfig: () => this.bringIn({ validAttributes: {}, directEventTypes: {} }),
      },
    };
  }

  /** Gives the app functions that it can call, also those of a module's classes and their objects. */
  private wrap(moduleName: string, module: object): object {
    const engine = this;
    if (module instanceof EventEmitter) Object.assign(module, { __expo_module_name__: moduleName });
    for (const [name, value] of Object.entries(module)) {
      const fullName = `${moduleName}.${name}`;
      if (isNativeFunction(value)) {
        Object.assign(module, {
          [name](...given: unknown[]) {
            return callNative(value, { name: fullName, owner: this, given, engine });
          },
        });
      } else if (value?.prototype instanceof EventEmitter) {
        this.wrap(fullName, value);
        this.wrap(fullName, value.prototype);
      }
    }
    return module;
  }

  private timers(): object {
    const start = (run: (...given: unknown[]) => void, ms = 0, ...given: unknown[]) =>
      Number(this.later(() => run(...given), ms));
    const repeat = (run: () => void, ms: number) => {
      const timer = setInterval(
        () => (this.isClosed ? clearInterval(timer) : this.runGuarded(run)),
        ms,
      ).unref();
      return Number(timer);
    };
    return {
      setTimeout: start,
      setInterval: repeat,
      setImmediate: (run: () => void, ...given: unknown[]) => start(run, 0, ...given),
      clearTimeout,
      clearInterval,
      clearImmediate: clearTimeout,
      requestAnimationFrame: (draw: (ms: number) => void) =>
        start(() => draw(performance.now()), 16),
      cancelAnimationFrame: clearTimeout,
    };
  }

  /** React's own stand-in for it would never let a timer run. */
  private scheduler(): object {
    type Task = { callback?: (isLate: boolean) => unknown };
    let startedMs = 0;
    const run = (task: Task) => {
      startedMs = performance.now();
      const next = task.callback?.(false);
      if (typeof next !== 'function') return;
      task.callback = next as Task['callback'];
      this.later(() => run(task));
    };
    return {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: () => performance.now(),
      unstable_requestPaint() {},
      unstable_shouldYield: () => performance.now() - startedMs > 5,
      unstable_scheduleCallback: (_: number, callback: Task['callback']) => {
        const task = { callback };
        this.later(() => run(task));
        return task;
      },
      unstable_cancelCallback: (task: Task) => delete task.callback,
    };
  }
}

/** A module of Expo's kind: it also tells of events. */
export const expoModule = <T extends object>(members: T): EventEmitter & T =>
  Object.assign(new EventEmitter(), members);

/** What Expo's modules and shared objects are made from. */
export class EventEmitter {
  private readonly listeners: Record<string, ((...values: unknown[]) => void)[]> = {};

  addListener(event: string, listener: () => void): { remove(): void } {
    (this.listeners[event] ??= []).push(listener);
    return { remove: () => this.removeListener(event, listener) };
  }

  removeListener(event: string, listener: () => void): void {
    this.listeners[event] = (this.listeners[event] ?? []).filter((other) => other !== listener);
  }

  removeAllListeners(event: string): void {
    delete this.listeners[event];
  }

  listenerCount(event: string): number {
    return this.listeners[event]?.length ?? 0;
  }

  emit(event: string, ...values: unknown[]): void {
    for (const listener of this.listeners[event] ?? []) listener(...values);
  }
}

/** Does nothing where nothing else is said. */
export const silent = (known: Record<string, unknown> = {}): object =>
  new Proxy(
    { getConstants: () => ({}), ...known },
    {
      get: (all: Record<string, unknown>, name: string) => (name in all ? all[name] : () => {}),
    },
  );

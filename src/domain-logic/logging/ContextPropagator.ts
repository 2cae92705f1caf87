import type { AsyncLocalStorage } from 'node:async_hooks';
import type { AuthContextUserType } from './AuthContextUserType';

/**
 * Carries a context through a piece of work and all that it starts. Only servers have the storage
 * for it: elsewhere the work runs without.
 */
export class ContextPropagator<Context> {
  readonly storage?: AsyncLocalStorage<Context>;

  constructor() {
    this.storage = this.createStorage();
  }

  runWithContext<Result>(context: Context, work: () => Result): Result {
    return this.storage ? this.storage.run(context, work) : work();
  }

  getContext(): Context | null {
    return this.storage?.getStore() ?? null;
  }

  // Asked for in this way, the module stays out of bundles for phones and browsers.
  createStorage(): AsyncLocalStorage<Context> | undefined {
    const hooks = globalThis.process?.getBuiltinModule?.('node:async_hooks');
    return hooks && new hooks.AsyncLocalStorage<Context>();
  }
}

/** Who called. */
export const AuthContextPropagator = new ContextPropagator<{
  userType: AuthContextUserType;
  userId: string;
}>();

/** What services tell each other about the work that they share. */
export const CrossServiceContextPropagator = new ContextPropagator<Record<string, unknown>>();

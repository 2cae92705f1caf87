/**
 * Runs a first call at once. Calls that come before it has been quiet for the wait share a single run
 * after it, with the newest call's arguments, so that nobody gets the answer to an older question.
 */
export function debounceCalls<Args extends unknown[], Result>(
  operation: (...args: Args) => Promise<Result>,
  waitMs: number,
): (...args: Args) => Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | null = null;
  let newest: Args;
  let sharedRun: Promise<Result> | null = null;
  let startSharedRun: (() => void) | null = null;

  const awaitQuiet = () => {
    if (timer) clearTimeout(timer);
    timer = setTimeout(() => {
      timer = null;
      sharedRun = null;
      startSharedRun?.();
      startSharedRun = null;
    }, waitMs);
  };

  return (...args) => {
    const isFirst = !timer;
    awaitQuiet();
    if (isFirst) return operation(...args);

    newest = args;
    sharedRun ??= new Promise((resolve) => {
      startSharedRun = () => resolve(operation(...newest));
    });
    return sharedRun;
  };
}

const LOOK_EVERY_MS = 500;

/** Ends this process at Ctrl+C, at a signal, and when the npm that started it has ended. */
export function endWhenAsked(cleanUp = () => {}): void {
  const end = () => {
    cleanUp();
    process.exit();
  };
  process.once('SIGTERM', end);
  process.once('SIGINT', end);

  // npm hands a signal to its shell alone, which leaves the shell's children behind.
  const parent = process.ppid;
  if (process.env.npm_lifecycle_event) {
    setInterval(() => process.ppid !== parent && end(), LOOK_EVERY_MS).unref();
  }
}

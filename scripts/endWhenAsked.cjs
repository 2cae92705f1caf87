const LOOK_EVERY_MS = 500;

/**
 * Ends this process at Ctrl+C, at a signal, and when the npm that started it has ended. What it
 * returns takes that back.
 */
function endWhenAsked(cleanUp = () => {}, signals = ['SIGINT', 'SIGTERM']) {
  const end = () => {
    cleanUp();
    process.exit();
  };
  for (const signal of signals) process.once(signal, end);

  // npm hands a signal to its shell alone, which leaves the shell's children behind.
  const parent = process.ppid;
  const look = () => process.ppid !== parent && end();
  const watch = process.env.npm_lifecycle_event && setInterval(look, LOOK_EVERY_MS).unref();
  return () => {
    clearInterval(watch);
    for (const signal of signals) process.off(signal, end);
  };
}

module.exports = { endWhenAsked };

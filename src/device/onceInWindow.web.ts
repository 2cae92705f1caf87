/** A browser has it there at once. */
export const onceInWindow = (run: () => void): (() => void) => {
  run();
  return () => {};
};

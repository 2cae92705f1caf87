/**
 * Runs what needs a view in the window, such as the focus: Android opens no keyboard for a field that isn't there
 * yet. The first frame may begin before the view is on its way, the second brings it. Gives what calls it off.
 */
export const onceInWindow = (run: () => void): (() => void) => {
  let frame = requestAnimationFrame(() => {
    frame = requestAnimationFrame(run);
  });
  return () => cancelAnimationFrame(frame);
};

/** Runs the task once running interactions and animations leave time for it. */
export const afterInteractions = (task: () => void) => void requestIdleCallback(task);

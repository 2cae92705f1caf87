/** After this long without an answer a read counts as unanswered. */
export const READ_TIMEOUT = 15;

/** For what the rider can do without, and would rather not wait for. */
export const OPTIONAL_READ_TIMEOUT = 1;

/** After this long nobody knows whether a change took effect. */
export const WRITE_TIMEOUT = 30;

/** A photo or a document takes its time on a slow network. */
export const UPLOAD_TIMEOUT = 120;

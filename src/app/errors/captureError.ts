/** Hands a failure to crash reporting: silent until a service is set. */
export function captureError(_error: unknown): void {}

/**
 * Nobody can tell whether something took effect that must not happen twice. Title and message tell
 * the rider what to look at before another try.
 */
export class UncertainOutcomeError extends Error {
  override name = 'UncertainOutcomeError';

  constructor(
    readonly title: string,
    message: string,
    override readonly cause: unknown,
  ) {
    super(message);
  }
}

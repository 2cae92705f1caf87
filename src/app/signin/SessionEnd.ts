/**
 * What else has to be done when a rider's session ends. The shell, which knows who does it, hands
 * it over when it loads.
 */
export const SessionEnd = {
  /** Before a sign-out, while the platform still takes the token. Never fails. */
  beforeSignOut: async (): Promise<void> => {},
  /** When the platform no longer takes the token. */
  afterRefusal: (): void => {},
  /**
   * While the rider ends the session themselves. An account that is deleted takes its token along: what
   * the app still asks for is refused then, which is no news to them.
   */
  isUnderWay: false,
};

export interface AuthenticationResult {
  /** "success", or how else the page was left: "cancel" and "dismiss" are the rider's own doing. */
  type: string;
  /** Where the page led in the end. */
  url?: string;
}

/** A page on which riders prove who they are, and which then leads back to the app. */
export interface AuthenticationSession {
  /** The app's own link for a path. */
  getReturnAddress(path: string): string;
  /** Ends when the page leads to the return address, or when the rider leaves it. */
  open(address: string, returnAddress: string): Promise<AuthenticationResult>;
}

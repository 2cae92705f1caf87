/** Links that open the app, and those that it opens. */
export interface Links {
  /** The link that opened the app; null when it was opened otherwise. */
  getInitial(): Promise<string | null>;
  /** Calls the listener for each later link. Returns the way to stop listening. */
  subscribe(listener: (event: { url: string }) => void): () => void;
  /** Hands an address to the system, which leaves the app for it. */
  open(url: string): Promise<unknown>;
  /** Whether something on the phone opens the address. */
  canOpen(url: string): Promise<boolean>;
}

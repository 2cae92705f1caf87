/** Links from outside that open the app. */
export interface Links {
  /** The link that opened the app; null when it was opened otherwise. */
  getInitial(): Promise<string | null>;
  /** Calls the listener for each later link. Returns the way to stop listening. */
  subscribe(listener: (event: { url: string }) => void): () => void;
}

export interface BackButton {
  /**
   * Calls the handler when the phone's back button is pressed. The latest handler is asked first;
   * one that answers true keeps the press from the others. Returns the way to stop listening.
   */
  subscribe(handler: () => boolean): () => void;
}

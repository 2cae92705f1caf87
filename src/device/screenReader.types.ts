import type { HostInstance } from 'react-native';

export interface ScreenReader {
  isEnabled(): Promise<boolean>;
  /** Tells when the rider switches the screen reader on or off; returns the way to stop listening. */
  subscribe(listener: (isEnabled: boolean) => void): () => void;
  announce(text: string): void;
  /** Tells a text with the role "alert" that has just come up, where the phone doesn't by itself. */
  announceAlert(text: string): void;
  focus(view: HostInstance | null): void;
  /** Whether a text field has the focus, and with it the screen reader. */
  isTyping(): boolean;
}

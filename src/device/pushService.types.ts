export interface PushService {
  /** Notifications that arrive while the app is open show, sound and count as any other. */
  presentInForeground(): void;
}

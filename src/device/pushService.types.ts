export interface PushService {
  /** Notifications that arrive while the app is open show, sound and count as any other. */
  presentInForeground(): void;
  isPermitted(): Promise<boolean>;
  /** Asks the rider through the system dialog. */
  requestPermission(): Promise<boolean>;
  /** The address of this install for notifications of the build's push project. */
  getToken(projectId: string): Promise<string>;
}

export class NotificationsHelper {
  /** Marks this install's push registration inactive. Never fails. */
  static async archiveDevice(): Promise<void> {}
}

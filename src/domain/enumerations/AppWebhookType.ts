/**
 * Webhook events about apps, written as subject, colon and event.
 */
export const AppWebhookType = {
  AppInstallationDeleted: 'appInstallation:deleted',
} as const;
export type AppWebhookType = (typeof AppWebhookType)[keyof typeof AppWebhookType];

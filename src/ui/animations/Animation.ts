export const Animation = {
  confirmation: 'confirmation',
  scheduledConfirmation: 'scheduledConfirmation',
  missedBus: 'missedBus',
  timeBus: 'timeBus',
} as const;
export type Animation = (typeof Animation)[keyof typeof Animation];

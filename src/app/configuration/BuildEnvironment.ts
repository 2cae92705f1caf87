export const BuildEnvironment = {
  STAGING: 'staging',
  PRODUCTION: 'production',
  TESTING: 'testing',
} as const;
export type BuildEnvironment = (typeof BuildEnvironment)[keyof typeof BuildEnvironment];

/** The platform's own hosts, in the order in which developers choose from them. */
export const PLATFORM_HOSTS = {
  production: 'https://api.yarvo.example',
  productionUnitedStates: 'https://api.us.yarvo.example',
  staging: 'https://api.staging.yarvo.example',
  stagingUnitedStates: 'https://api.us.staging.yarvo.example',
  local: 'http://localhost:3000',
  tunnel: 'https://tunnel.yarvo.example',
} as const;

/** Where the platform's own web app for riders lives. */
export const RIDER_WEB_HOST = 'https://ride.yarvo.example';

export * from './SuperAdminApiClient';
export { WholeApiClient as ApiClient } from './WholeApiClient';

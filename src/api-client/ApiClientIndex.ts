// The package as its users outside see it. The app imports from the defining modules: this one loads everything.
export * from '@/access-control/PermissionsIndex';
export * from '@/domain/enumerations/DomainEnumIndex';
export { OpenSpec } from '@/api-docs/OpenSpec';
export { CommunicationSpecDeprecated } from '@/api-docs/CommunicationSpecDeprecated';
export { AlertingSpec } from '@/api-docs/AlertingSpec';
export { AnalyticsSpec } from '@/api-docs/AnalyticsSpec';
export { OptimizationSpec } from '@/api-docs/OptimizationSpec';
export { LyftSpec } from '@/api-docs/LyftSpec';
export { UberSpec } from '@/api-docs/UberSpec';
export { ICabbiSpec } from '@/api-docs/ICabbiSpec';
export { MtiSpec } from '@/api-docs/MtiSpec';
export { UzurvSpec } from '@/api-docs/UzurvSpec';
export { JagwireSpec } from '@/api-docs/JagwireSpec';
export { WhitelabelSpec } from '@/api-docs/WhitelabelSpec';
export { AiVoiceSpec } from '@/api-docs/AiVoiceSpec';
export { BillingSpec } from '@/api-docs/BillingSpec';
export { EventSpec } from '@/api-docs/EventSpec';
export * from './client/ApiClientsIndex';
export * from './resources/ResourceClassesIndex';

/** Where administrators connect to live updates. */
export const ADMIN_SOCKET_PATH = '/v1/socket/admin';

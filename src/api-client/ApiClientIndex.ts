// The package as its users outside see it. The app imports from the defining modules: this one loads everything.
export * from '@/access-control/PermissionsIndex';
export * from '@/domain/enumerations/DomainEnumIndex';
export {
  OpenSpec,
  CommunicationSpecDeprecated,
  AlertingSpec,
  AnalyticsSpec,
  OptimizationSpec,
  LyftSpec,
  UberSpec,
  ICabbiSpec,
  MtiSpec,
  UzurvSpec,
  JagwireSpec,
  WhitelabelSpec,
  AiVoiceSpec,
  BillingSpec,
  EventSpec,
} from '@/api-docs/ApiDocsIndex';
export * from './client/ApiClientsIndex';
export * from './resources/ResourceClassesIndex';

/** Where administrators connect to live updates. */
export const ADMIN_SOCKET_PATH = '/v1/socket/admin';

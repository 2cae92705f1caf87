// The descriptions of the platform's APIs, for users of this package.
export { AiVoiceSpec } from './AiVoiceSpec';
export { AlertingSpec } from './AlertingSpec';
export { AnalyticsSpec } from './AnalyticsSpec';
export { BillingSpec } from './BillingSpec';
export { CommunicationSpecDeprecated } from './CommunicationSpecDeprecated';
export { EventSpec } from './EventSpec';
export { ICabbiSpec } from './ICabbiSpec';
export { JagwireSpec } from './JagwireSpec';
export { LyftSpec } from './LyftSpec';
export { MtiSpec } from './MtiSpec';
export { OpenSpec } from './OpenSpec';
export { OptimizationSpec } from './OptimizationSpec';
export { UberSpec } from './UberSpec';
export { UzurvSpec } from './UzurvSpec';
export { VantorSpec } from './VantorSpec';
export { WhitelabelSpec } from './WhitelabelSpec';

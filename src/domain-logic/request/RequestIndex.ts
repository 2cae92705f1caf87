// The rules about requests for users of this package.
export * from './FlagDownConstants';
export * from './ManualIntervention';
export * from './RequestConstraints';
export * from './RequestConstraintsBuilder';
export * from './RequestConstraintUtils';
export * from './RequestSemantics';
export * from './RiderSemantics';
export * from './ScheduledRequestFlexWindowType';

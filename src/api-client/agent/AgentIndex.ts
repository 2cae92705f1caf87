// The generic layer for users of this package. The app imports from the defining modules.
export * from './AllPageFetcher';
export * from './GenericResource';
export * from './HttpAgentBuilder';
export * from './httpErrors';
export * from './ParamSerialization';

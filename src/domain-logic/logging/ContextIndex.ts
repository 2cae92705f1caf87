// The contexts of running work for users of this package.
export * from './AuthContextUserType';
export * from './ContextPropagator';

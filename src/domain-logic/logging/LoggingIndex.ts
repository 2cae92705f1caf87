// Logging for users of this package.
export * from './LogEntryBuilder';
export * from './Logger';
export * from './LogLevel';

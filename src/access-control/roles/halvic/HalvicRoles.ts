export * from './HalvicCallCenterRole';
export * from './HalvicOfficeRole';
export * from './HalvicReadOnlyRole';
export * from './HalvicServiceCoordinatorRole';
export * from './HalvicServiceProviderRole';
export * from './HalvicSuperUserRole';

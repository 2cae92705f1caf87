// The address package for its users outside. The app imports from the defining modules.
export * from '@/domain/enumerations/AddressFieldName';
export * from './AddressFormatter';
export * from './CountryLoader';
export * from './GraphqlOperationName';
export * from './graphqlQuery';
export * from './IAddressSchema';

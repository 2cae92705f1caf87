// The schemas and limits of the platform's records for users of this package.
export * from '@/domain/constants/acceptedFiles';
export * from '@/domain/enumerations/AIScanContext';
export * from '@/domain/enumerations/AIScanStrategy';
export * from '@/domain/enumerations/OrderDirection';
export * from './fileSchemas';
export * from './recordSchemas';

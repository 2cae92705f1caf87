import { randomUUID } from 'expo-crypto';

/** A random identifier (version 4): 36 characters, in small letters. */
export const randomUuid = (): string => randomUUID().toLowerCase();

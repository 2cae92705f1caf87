import * as SecureStore from 'expo-secure-store';
import { keyValueStore } from './keyValueStore';
import { sealedDocuments } from './sealedDocuments';

/** Documents that hold credentials. */
export const credentialStore = sealedDocuments(keyValueStore, {
  read: (name) => SecureStore.getItemAsync(name),
  write: (name, key) => SecureStore.setItemAsync(name, key),
});

import { keyValueStore, type KeyValueStore } from './keyValueStore';

const place = (name: string) => `credentials/${name}`;

/** Plain in the browser run, so that a journey can put a sign-in there. */
export const credentialStore: KeyValueStore = {
  read: (name) => keyValueStore.read(place(name)),
  write: (name, text) => keyValueStore.write(place(name), text),
};

import { isObservableMap, reaction, runInAction } from 'mobx';
import { credentialStore } from '@/device/credentialStore';
import { keyValueStore } from '@/device/keyValueStore';
import { handleSilently } from '@/app/errors/handleSilently';
import type { PersistedStore } from './PersistedStore';

type Fields = Record<string, unknown>;

/** Reads the store's document back, and writes it anew whenever a stored field changes. */
export async function restoreStore(store: PersistedStore): Promise<void> {
  const documents = store.holdsCredentials ? credentialStore : keyValueStore;
  writeThrough(store, (text) => documents.write(store.name, text));

  try {
    const text = await documents.read(store.name);
    if (text) copyMembers(JSON.parse(text), store);
  } catch (error) {
    // What can't be read counts as absent: the store keeps its initial values.
    handleSilently(error);
  }
}

function copyMembers(document: unknown, store: PersistedStore): void {
  if (typeof document !== 'object' || document === null) return;

  const members = document as Fields;
  runInAction(() => {
    for (const [key, read] of Object.entries(store.storedFields)) {
      const value = Object.hasOwn(members, key) ? read(members[key]) : undefined;
      if (value !== undefined) (store as unknown as Fields)[key] = value;
    }
  });
}

/** Serialising reads every stored field to its depths, so a change anywhere inside is seen. */
function writeThrough(store: PersistedStore, write: (text: string) => Promise<void>): void {
  const writeInTurn = inTurn(write);
  reaction(() => serialise(store), writeInTurn);
}

function serialise(store: PersistedStore): string {
  const fields = store as unknown as Fields;
  const members = Object.keys(store.storedFields).map((key) => [key, toStoredForm(fields[key])]);
  return JSON.stringify(Object.fromEntries(members));
}

const toStoredForm = (field: unknown) =>
  isObservableMap(field) || field instanceof Map ? Object.fromEntries(field) : field;

/** One write at a time; of those that wait, only the newest is still worth writing. */
function inTurn(write: (text: string) => Promise<void>): (text: string) => void {
  let waiting: string | null = null;
  let isWriting = false;

  return async (text) => {
    waiting = text;
    if (isWriting) return;

    isWriting = true;
    while (waiting !== null) {
      const next: string = waiting;
      waiting = null;
      // A failed write is made good by the next change, which writes the whole document.
      await write(next).catch(() => {});
    }
    isWriting = false;
  };
}

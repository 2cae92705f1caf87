import { keyValueStore } from '@/device/keyValueStore';
import { randomUuid } from '@/device/randomUuid';
import { DeviceStorageKey } from './DeviceStorageKey';

export class ClientIdStoreClass {
  private reading: Promise<string> | null = null;

  /** This install's identifier. It outlives every sign-in. */
  getId = (): Promise<string> => {
    // Callers that come while the first one waits get the same identifier.
    this.reading ??= readOrCreate().catch((error: unknown) => {
      this.reading = null;
      throw error;
    });
    return this.reading;
  };
}

async function readOrCreate(): Promise<string> {
  const stored = await keyValueStore.read(DeviceStorageKey.ClientId);
  if (stored) return stored;

  const created = randomUuid();
  await keyValueStore.write(DeviceStorageKey.ClientId, created);
  return created;
}

export const ClientIdStore = new ClientIdStoreClass();

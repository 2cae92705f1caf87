import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import type { KeyValueStore } from './keyValueStore';

/** Where the key lies: a place for small secrets. */
export interface KeyHolder {
  read(name: string): Promise<string | null>;
  write(name: string, key: string): Promise<void>;
}

/**
 * Documents of any size, each sealed with a key of its own. The key lies with the holder, the
 * sealed document in the plain store: a phone restored from a backup has the second without the
 * first, and reads nothing.
 */
export function sealedDocuments(documents: KeyValueStore, keys: KeyHolder): KeyValueStore {
  return {
    async read(name) {
      const [sealed, key] = await Promise.all([documents.read(name), keys.read(name)]);
      if (!sealed || !key) return null;

      const bytes = await aesDecryptAsync(
        AESSealedData.fromCombined(toBytes(sealed)),
        await AESEncryptionKey.import(key, 'base64'),
      );
      // Up to Android 8, zeros follow where the seal was.
      return new TextDecoder().decode(bytes).replace(/\0+$/, '');
    },

    async write(name, text) {
      const key = await obtainKey(name, keys);
      const sealed = await aesEncryptAsync(new TextEncoder().encode(text), key);
      await documents.write(name, await sealed.combined('base64'));
    },
  };
}

/** Against what its types say, Android's code takes sealed data as bytes alone. */
const toBytes = (base64: string) => Uint8Array.from(atob(base64), (letter) => letter.charCodeAt(0));

async function obtainKey(name: string, keys: KeyHolder): Promise<AESEncryptionKey> {
  const held = await keys.read(name);
  if (held) return AESEncryptionKey.import(held, 'base64');

  const key = await AESEncryptionKey.generate();
  await keys.write(name, await key.encoded('base64'));
  return key;
}

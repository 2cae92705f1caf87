import { createCipheriv, createDecipheriv, randomBytes, randomUUID } from 'node:crypto';
import { EventEmitter, expoModule, type Facility } from './Engine';
import {
  asyncFunction,
  bytes,
  either,
  flag,
  maybe,
  NativeError,
  number,
  object,
  oneOf,
  record,
  syncFunction,
  text,
  type Take,
} from './native';

const IV_LENGTH = 12;
const TAG_LENGTH = 16;

/** Keys of `expo-secure-store`, which stay while the app is closed, and the seals of `expo-crypto`. */
export const secrets: Facility = ({ keys }) => {
  const options = record({
    authenticationPrompt: text,
    keychainService: text,
    requireAuthentication: flag,
  });
  const encoding = oneOf('base64', 'hex');
  const format = maybe(oneOf('bytes', 'base64'));
  /** A text is taken for base64. */
  const binary = either(bytes, text);
  const toBytes = (input: string | Uint8Array) =>
    typeof input === 'string' ? Buffer.from(input, 'base64') : Buffer.from(input);
  const formatted = (content: Buffer, wanted: 'bytes' | 'base64' | null) =>
    wanted === 'base64' ? content.toString('base64') : new Uint8Array(content);

  class EncryptionKey extends EventEmitter {
    constructor(readonly content: Buffer) {
      super();
      if (![16, 24, 32].includes(content.length)) {
        throw new NativeError(
          'ERR_INVALID_KEY_LENGTH',
          `A key can't have ${content.length} bytes.`,
        );
      }
    }
    static generate = asyncFunction(
      [maybe(number)],
      (bits) => new EncryptionKey(randomBytes((bits ?? 256) / 8)),
    );
    static import = asyncFunction([binary, maybe(encoding)], (input, encoded) => {
      if (typeof input !== 'string') return new EncryptionKey(Buffer.from(input));
      if (encoded) return new EncryptionKey(Buffer.from(input, encoded));
      throw new NativeError('ERR_MISSING_STRING_ENCODING', 'A text needs its encoding.');
    });
  }
  Object.assign(EncryptionKey.prototype, {
    bytes: asyncFunction([], function (this: EncryptionKey) {
      return new Uint8Array(this.content);
    }),
    encoded: asyncFunction([encoding], function (this: EncryptionKey, wanted) {
      return this.content.toString(wanted);
    }),
  });

  class SealedData extends EventEmitter {
    constructor(readonly content: Buffer) {
      super();
      if (content.length < IV_LENGTH + TAG_LENGTH) {
        throw new NativeError('ERR_INVALID_SEALED_DATA_CONFIG', 'Invalid SealedData config');
      }
    }
    // Against what its types say, it takes no text.
    static fromCombined = syncFunction(
      [bytes, maybe(object)],
      (combined) => new SealedData(Buffer.from(combined)),
    );
  }
  Object.assign(SealedData.prototype, {
    combined: asyncFunction([format], function (this: SealedData, wanted) {
      return formatted(this.content, wanted);
    }),
  });

  return {
    ExpoSecureStore: expoModule({
      getValueWithKeyAsync: asyncFunction([text, options], (key) => keys.get(key) ?? null),
      setValueWithKeyAsync: asyncFunction([maybe(text), text, options], (value, key) => {
        if (value === null) keys.delete(key);
        else keys.set(key, value);
      }),
      deleteValueWithKeyAsync: asyncFunction([text, options], (key) => void keys.delete(key)),
    }),
    ExpoCrypto: expoModule({ randomUUID: syncFunction([], () => randomUUID()) }),
    ExpoCryptoAES: expoModule({
      EncryptionKey,
      SealedData,
      encryptAsync: asyncFunction(
        [binary, made(EncryptionKey), maybe(object)],
        (plain, { content }) => {
          const iv = randomBytes(IV_LENGTH);
          const cipher = createCipheriv(
            `aes-${8 * content.length}-gcm` as 'aes-256-gcm',
            content,
            iv,
          );
          const sealed = [cipher.update(toBytes(plain)), cipher.final()];
          return new SealedData(Buffer.concat([iv, ...sealed, cipher.getAuthTag()]));
        },
      ),
      decryptAsync: asyncFunction(
        [made(SealedData), made(EncryptionKey), maybe(record({ output: format }))],
        ({ content: sealed }, { content: key }, wishes) => {
          const cipher = createDecipheriv(
            `aes-${8 * key.length}-gcm` as 'aes-256-gcm',
            key,
            sealed.subarray(0, IV_LENGTH),
          );
          cipher.setAuthTag(sealed.subarray(-TAG_LENGTH));
          const plain = cipher.update(sealed.subarray(IV_LENGTH, -TAG_LENGTH));
          return formatted(Buffer.concat([plain, cipher.final()]), wishes?.output ?? null);
        },
      ),
    }),
  };
};

/** An object that native code has made before. */
const made =
  <T>(kind: new (...given: any[]) => T): Take<T> =>
  (value) => {
    if (value instanceof kind) return value;
    throw new NativeError('ERR_ARGUMENT_CAST', `${value} in place of ${kind.name}`);
  };

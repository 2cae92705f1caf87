import { sealedDocuments } from './sealedDocuments';

/** As picky as the native code for Android. The seal only turns the bytes round. */
jest.mock('expo-crypto', () => ({
  AESEncryptionKey: {
    generate: async () => ({ encoded: async () => 'a2V5' }),
    import: async () => ({}),
  },
  AESSealedData: {
    fromCombined(combined: unknown) {
      if (!(combined instanceof Uint8Array)) throw new Error('Cannot convert it to a Kotlin type.');
      return combined;
    },
  },
  aesEncryptAsync: async (bytes: Uint8Array) => ({
    combined: async () => Buffer.from(bytes).reverse().toString('base64'),
  }),
  aesDecryptAsync: async (sealed: Uint8Array) =>
    Uint8Array.from([...[...sealed].reverse(), ...Array<number>(16).fill(0)]),
}));

const inMemory = () => {
  const texts = new Map<string, string>();
  return {
    read: async (name: string) => texts.get(name) ?? null,
    write: async (name: string, text: string) => void texts.set(name, text),
  };
};

test('a sealed document opens on Android, also where zeros follow it', async () => {
  const store = sealedDocuments(inMemory(), inMemory());
  await store.write('SignIn', '{"name":"Åse"}');
  expect(await store.read('SignIn')).toBe('{"name":"Åse"}');
});

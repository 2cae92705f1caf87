import { useEffect, useState } from 'react';
import { sealedDocuments } from '@/device/sealedDocuments';
import { Text } from '@/ui/text/Text';

/** Seals a large document as the phone does, opens it again, and tries without the key. */
export const SealingSection = () => {
  const [outcome, setOutcome] = useState('At work …');

  useEffect(() => {
    tryOut().then(setOutcome, (error: unknown) => setOutcome(String(error)));
  }, []);

  return <Text testID="sealing">{outcome}</Text>;
};

async function tryOut(): Promise<string> {
  const document = JSON.stringify({ token: 'å secret '.repeat(20_000) });
  const places = { documents: inMemory(), keys: inMemory() };
  const store = sealedDocuments(places.documents, places.keys);
  await store.write('SignIn', document);

  const sealed = await places.documents.read('SignIn');
  if (!sealed || sealed.includes('secret')) return 'The document lies open.';
  if ((await store.read('SignIn')) !== document) return 'The document came back changed.';

  const restoredPhone = sealedDocuments(places.documents, inMemory());
  const withoutKey = await restoredPhone.read('SignIn');
  return withoutKey === null ? 'Sealed and opened.' : 'The document opens without its key.';
}

function inMemory() {
  const texts = new Map<string, string>();
  return {
    read: async (name: string) => texts.get(name) ?? null,
    write: async (name: string, text: string) => void texts.set(name, text),
  };
}

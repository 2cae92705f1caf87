import { englishTexts } from './englishTexts';
import { translationTables, type TranslationTable } from './translationTables';

type Row = [path: string, text: string];

const listRows = (texts: TranslationTable, path = ''): Row[] =>
  Object.entries(texts).flatMap(([key, entry]): Row[] => {
    const keyPath = path ? `${path}.${key}` : key;
    if (typeof entry === 'string') return [[keyPath, entry]];
    return entry ? listRows(entry, keyPath) : [];
  });
const readPlaceholders = (text = '') =>
  [...text.matchAll(/\{\{\s*(\w+)\s*\}\}/g)].map(([, name]) => name);

const english = new Map(listRows(englishTexts));

describe.each(Object.entries(translationTables))('%s', (_, load) => {
  const rows = listRows(load());
  const paths = new Set(rows.map(([path]) => path));

  test('shows no value under a name that callers don’t give', () => {
    const strange = rows.filter(([path, text]) => {
      const given = readPlaceholders(english.get(path));
      return readPlaceholders(text).some((name) => !given.includes(name));
    });
    expect(strange).toEqual([]);
  });

  test('translates the siblings of a text together', () => {
    const alone = [...english.keys()].filter((path) => {
      const [base = ''] = path.split(/_(?:plural|leave|arrive)$/);
      return base !== path && paths.has(base) !== paths.has(path);
    });
    expect(alone).toEqual([]);
  });
});

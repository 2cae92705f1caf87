import type { englishTexts } from '@/locales/englishTexts';
import type { TranslationTable } from '@/locales/translationTables';

type TextValue = string | number;

type Trimmed<T extends string> = T extends ` ${infer Rest}` | `${infer Rest} ` ? Trimmed<Rest> : T;
type PlaceholderOf<T extends string> = T extends `${string}{{${infer Name}}}${infer Rest}`
  ? Trimmed<Name> | PlaceholderOf<Rest>
  : never;

/** `count` picks a key's `_plural` sibling, `context` the sibling of that name. */
type SiblingChoice = { count?: number; context?: string };
type TextLeaf<T extends string> = [PlaceholderOf<T>] extends [never]
  ? (values?: SiblingChoice) => string
  : (values: Record<PlaceholderOf<T>, TextValue> & SiblingChoice) => string;

export type TextTree<T> = {
  readonly [K in keyof T]: T[K] extends string ? TextLeaf<T[K]> : TextTree<T[K]>;
};

interface SourceTexts {
  readonly [key: string]: string | SourceTexts;
}

type Options = {
  source: typeof englishTexts;
  /** Loaders, so that only the table of the rider's language is ever read. */
  tables: Readonly<Record<string, () => TranslationTable>>;
  language: string;
  onMissingKey: (path: string) => void;
};

/** Turns the source texts into a tree of operations that speak one language. */
export class Translator {
  readonly st: TextTree<typeof englishTexts>;
  private readonly onMissingKey: Options['onMissingKey'];

  constructor({ source, tables, language, onMissingKey }: Options) {
    this.onMissingKey = onMissingKey;
    const table = Object.hasOwn(tables, language) ? tables[language]?.() : undefined;
    this.st = this.buildGroup(source, table, '') as unknown as TextTree<typeof englishTexts>;
  }

  private buildGroup(
    source: SourceTexts,
    table: TranslationTable | undefined,
    path: string,
  ): object {
    const entries = Object.entries(source).map(([key, entry]) => {
      const keyPath = path ? `${path}.${key}` : key;
      if (typeof entry === 'string') {
        return [key, this.buildLeaf(source, table, key, keyPath)];
      }
      const translated = table?.[key];
      const group = typeof translated === 'object' ? translated : undefined;
      return [key, this.buildGroup(entry, table && (group ?? {}), keyPath)];
    });
    return Object.fromEntries(entries);
  }

  private buildLeaf(
    source: SourceTexts,
    table: TranslationTable | undefined,
    key: string,
    path: string,
  ) {
    return (values: Record<string, TextValue | undefined> = {}): string => {
      const chosen = chooseSibling(source, key, values);
      const translated = table?.[chosen];
      if (table && typeof translated !== 'string') this.onMissingKey(path);
      const text = typeof translated === 'string' ? translated : source[chosen];
      return fillPlaceholders(String(text), values);
    };
  }
}

function chooseSibling(
  source: SourceTexts,
  key: string,
  { count, context }: Record<string, TextValue | undefined>,
): string {
  const siblings = [
    context !== undefined && `${key}_${context}`,
    count !== undefined && count !== 1 && `${key}_plural`,
  ];
  return siblings.find((name) => name && Object.hasOwn(source, name)) || key;
}

// A function fills in the value: in a replacement text "$&" would have a meaning of its own.
const fillPlaceholders = (text: string, values: Record<string, TextValue | undefined>) =>
  text.replace(/\{\{\s*(\w+)\s*\}\}/g, (_, name: string) => String(values[name] ?? ''));

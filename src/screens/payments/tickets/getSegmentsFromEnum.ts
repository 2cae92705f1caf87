import { st } from '@/app/texts/st';

type EnumTexts = typeof st.enums;

/** Choices for a `SegmentControl`: the values of a table, in their order. */
export const getSegmentsFromEnum = <Value extends string>(
  table: Readonly<Record<string, Value>>,
  textGroup: keyof EnumTexts,
  excluded: readonly Value[] = [],
): { key: Value; label: string }[] =>
  Object.values(table)
    .filter((value) => !excluded.includes(value))
    .map((key) => ({ key, label: getTranslationFromEnum(textGroup, key) }));

/** The value itself where the texts have none for it. */
export function getTranslationFromEnum(textGroup: keyof EnumTexts, key: string): string {
  const group: Readonly<Record<string, unknown>> = st.enums[textGroup];
  const text = Object.hasOwn(group, key) ? group[key] : undefined;
  return typeof text === 'function' ? String(text()) : key;
}

/**
 * Two-letter ISO 639-1 language codes. Norwegian has two written forms: `nb` is Bokmål and `nn` is
 * Nynorsk.
 */
export const Language = {
  English: 'en',
  Norwegian: 'nb',
  NorwegianNynorsk: 'nn',
  Japanese: 'ja',
  German: 'de',
  Spanish: 'es',
  Catalan: 'ca',
  Icelandic: 'is',
  Swedish: 'sv',
  French: 'fr',
  Portuguese: 'pt',
} as const;
export type Language = (typeof Language)[keyof typeof Language];

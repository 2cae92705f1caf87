import { englishTexts } from '@/locales/englishTexts';
import { translationTables } from '@/locales/translationTables';
import { LanguageHelper } from './LanguageHelper';
import { Translator } from './Translator';

export const translate = new Translator({
  source: englishTexts,
  tables: translationTables,
  language: LanguageHelper.getCurrentLanguageCode(),
  onMissingKey: () => {},
});

/** Every text the app shows or speaks: `st.common.alertOk()`. */
export const st = translate.st;

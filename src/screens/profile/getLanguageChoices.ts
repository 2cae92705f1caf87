import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { Language } from '@/domain/enumerations/Language';
import type { Choice } from '@/ui/fields/Choice';

/** The languages in which the organisation writes to riders. */
export function getLanguageChoices(): Choice[] {
  const { defaultLanguage, additionalLanguages } = AuthenticatorHelper.organization ?? {};
  return Object.values(Language)
    .filter((language) => language === defaultLanguage || additionalLanguages?.includes(language))
    .map((value) => ({ value, label: st.enums.language[value]() }));
}

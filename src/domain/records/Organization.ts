import type { Language } from '@/domain/enumerations/Language';

export type Organization = {
  id: string;
  name: string;
  featureFlags: string[];
  /** Trip times are shown in this zone. */
  timezone: string;
  /** Currency of the wallet and of tickets. */
  currency: string;
  isTestOnly: boolean;
  faqUrl: string | null;
  logoUrl: string | null;
  /** With the additional languages: the choices of the profile form. */
  defaultLanguage: Language;
  additionalLanguages?: Language[];
  /** Language of the onboarding steps that stand in for missing ones. */
  defaultLocale: Language;
  isExternalNumericRiderIdEnabled: boolean;
};

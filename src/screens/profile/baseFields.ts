import type { TextInputProps } from 'react-native';
import { string } from 'yup';
import { st } from '@/app/texts/st';
import { Language } from '@/domain/enumerations/Language';
import { NotificationDeliveryMethod } from '@/domain/enumerations/NotificationDeliveryMethod';
import type { FormField } from '@/ui/fields/useFieldForm';

const texts = st.screens.setProfile;
const { Sms, Email, Push, PhoneCall } = NotificationDeliveryMethod;

const name = (label: string, warning: string): FormField => ({
  label,
  schema: string().required(warning).max(32).label(label),
  isRequired: true,
});

const preference = (label: string, values: string[]): FormField => ({
  label,
  schema: string().oneOf(values, st.components.field.selectOptionPrompt()).label(label),
});

/** What every organisation asks its riders. */
export const baseFields = {
  firstName: name(texts.firstNameLabel(), texts.firstNameWarning()),
  lastName: name(texts.lastNameLabel(), texts.lastNameWarning()),
  email: {
    label: texts.emailLabel(),
    // Keyboards add a blank after a word that they complete.
    schema: string().trim().email(texts.emailValid()).max(64).label(texts.emailLabel()),
  },
  phoneNumber: { label: texts.phoneNumberLabel() },
} satisfies Record<string, FormField>;

export const preferenceFields = {
  channelPreference: preference(texts.channelPreferenceLabel(), [Sms, Email, Push, PhoneCall]),
  languagePreference: preference(texts.languagePreferenceLabel(), Object.values(Language)),
};

type Keyboard = Pick<TextInputProps, 'autoComplete' | 'autoCapitalize' | 'keyboardType'>;

export const keyboards: Record<keyof typeof baseFields, Keyboard> = {
  firstName: { autoComplete: 'given-name', autoCapitalize: 'words' },
  lastName: { autoComplete: 'family-name', autoCapitalize: 'words' },
  email: { autoComplete: 'email', autoCapitalize: 'none', keyboardType: 'email-address' },
  phoneNumber: {},
};

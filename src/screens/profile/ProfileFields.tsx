import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { Language } from '@/domain/enumerations/Language';
import { NotificationDeliveryMethod } from '@/domain/enumerations/NotificationDeliveryMethod';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { Rider } from '@/domain/records/Rider';
import { FormCustomField } from '@/screens/customFields/FormCustomField';
import { FormEnd } from '@/ui/fields/FormEnd';
import { FormTextField } from '@/ui/fields/FormTextField';
import { SingleChoiceField } from '@/ui/fields/SingleChoiceField';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { type FormField, useFieldForm } from '@/ui/fields/useFieldForm';
import { baseFields, keyboards, preferenceFields } from './baseFields';
import { getDeliveryChoices } from './getDeliveryChoices';
import { getLanguageChoices } from './getLanguageChoices';

interface Props {
  /** Missing when they didn't load. */
  customFields?: CustomFieldDefinition[];
  onSubmit: (profile: Partial<Rider>) => Promise<void>;
  isLoading: boolean;
  displayErrors?: boolean;
  /** Told how far down the form its errors are listed. */
  onNewErrors?: (y: number) => void;
}

/** An organisation may give a field of its own the key of one of ours. */
type AnswerKey = `metadata.${string}`;
const toAnswerKey = (key: string): AnswerKey => `metadata.${key}`;

type Values = Record<keyof typeof baseFields, string> &
  Record<keyof typeof preferenceFields, string | undefined> &
  Record<AnswerKey, unknown>;

export const ProfileFields = observer(
  ({ customFields, onSubmit, isLoading, displayErrors, onNewErrors }: Props) => {
    const { rider } = AuthenticatorHelper;
    const [entries] = useState(() => [...CustomFieldHelper.buildFields(customFields ?? [])]);
    const [initialValues] = useState(() => getInitialValues(rider, customFields ?? []));

    const areNamesFixed = AuthenticatorHelper.hasFeatureFlag(
      FeatureFlag.DisableUpdatingDefaultProfileFields,
    );
    // A missing name can always be filled in, or the rider could never complete the profile.
    const isFixed = (key: keyof typeof baseFields) =>
      key === 'phoneNumber' || (areNamesFixed && key !== 'email' && !!rider?.[key]);
    const hasPreferences = AuthenticatorHelper.hasFeatureFlag(
      FeatureFlag.LanguageAndChannelPreferences,
    );

    const baseKeys = Object.keys(baseFields) as (keyof typeof baseFields)[];
    const fields = new Map<string, FormField>([
      ...baseKeys.filter((key) => !isFixed(key)).map((key) => [key, baseFields[key]] as const),
      ...(hasPreferences ? Object.entries(preferenceFields) : []),
      ...entries.map(([key, entry]) => [toAnswerKey(key), entry] as const),
    ]);

    const form = useFieldForm({
      fields,
      initialValues,
      displayErrors,
      onSubmit: ({ firstName, lastName, email, channelPreference, languagePreference, ...rest }) =>
        onSubmit({
          firstName,
          lastName,
          email: email.trim(),
          // Their rules let only the platform's own words through.
          channelPreference: channelPreference as NotificationDeliveryMethod | undefined,
          languagePreference: languagePreference as Language | undefined,
          // An empty record could wipe answers that are merely unknown here.
          ...(customFields && {
            metadata: Object.fromEntries(entries.map(([key]) => [key, rest[toAnswerKey(key)]])),
          }),
        }),
    });
    const { getFieldProps } = form;

    return (
      <View aria-live="assertive" style={styles.form}>
        {baseKeys.map((key) => (
          <FormTextField
            key={key}
            {...getFieldProps(key)}
            {...keyboards[key]}
            fieldKey={key}
            label={baseFields[key].label}
            disabled={isFixed(key)}
            isRequired={fields.get(key)?.isRequired}
          />
        ))}
        {hasPreferences && (
          <>
            <SingleChoiceField
              {...getFieldProps('channelPreference')}
              label={preferenceFields.channelPreference.label}
              choices={getDeliveryChoices()}
            />
            <SingleChoiceField
              {...getFieldProps('languagePreference')}
              label={preferenceFields.languagePreference.label}
              choices={getLanguageChoices()}
            />
          </>
        )}
        {entries.map(([key, { customField }]) => (
          <FormCustomField
            key={key}
            customField={customField}
            form={form}
            formKey={toAnswerKey(key)}
          />
        ))}
        <FormEnd form={form} fields={fields} isLoading={isLoading} onNewErrors={onNewErrors} />
      </View>
    );
  },
);

function getInitialValues(rider: Rider | null, customFields: CustomFieldDefinition[]): Values {
  const answers = rider?.metadata
    ? CustomFieldHelper.buildInitialValues(rider.metadata, customFields)
    : {};
  return {
    ...Object.fromEntries(Object.entries(answers).map(([key, value]) => [toAnswerKey(key), value])),
    firstName: rider?.firstName ?? '',
    lastName: rider?.lastName ?? '',
    email: rider?.email ?? '',
    phoneNumber: rider?.phoneNumber ?? '',
    channelPreference: findKnown(NotificationDeliveryMethod, rider?.channelPreference),
    languagePreference: findKnown(Language, rider?.languagePreference),
  };
}

/** What only a newer platform knows isn't sent, and so stays there until the rider chooses another. */
const findKnown = (words: Record<string, string>, stored: string | null | undefined) =>
  Object.values(words).find((word) => word === stored);

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingBottom: 20 },
});

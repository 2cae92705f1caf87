import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { st } from '@/app/texts/st';
import { formatDayAccordingToOrg, formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import type { GroupMembership } from '@/domain/records/GroupMembership';
import { CustomField } from '@/screens/customFields/CustomField';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { isAnswerable } from '@/screens/customFields/isAnswerable';
import { FormScreen } from '@/ui/fields/FormScreen';
import { FormTextField } from '@/ui/fields/FormTextField';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { FormSubmitButton } from '@/ui/buttons/FormSubmitButton';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import type { Fetched } from '@/ui/state/useFetched';
import { Text } from '@/ui/text/Text';

interface Props {
  description?: string;
  membership: Pick<GroupMembership, 'createdAt' | 'expiryTs' | 'metadata'>;
  /** What the organisation asks the members of its groups. */
  questions: Fetched<CustomFieldDefinition[]>;
  isSaving: boolean;
  isLeaving: boolean;
  onSave: (answers: GroupMembership['metadata']) => void;
  onLeave: () => void;
}

export const GroupDetailsView = ({
  description,
  membership: { createdAt, expiryTs, metadata },
  questions,
  isSaving,
  isLeaving,
  onSave,
  onLeave,
}: Props) => {
  const stored = metadata ?? {};
  const [values, setValues] = useState(stored);
  const [hasTried, setHasTried] = useState(false);
  const [awaitedKeys, setAwaitedKeys] = useState<string[]>([]);

  const definitions = questions.answer ?? [];
  const errors = findMissing(definitions, values);
  const isEditable = definitions.some(
    ({ riderInterfaceVisibility }) => riderInterfaceVisibility === CustomFieldVisibility.Edit,
  );

  const handleSubmit = () => {
    setHasTried(true);
    if (errors.size === 0) onSave(values);
  };

  return (
    <FormScreen>
      {!!description && <Text>{description}</Text>}
      <View aria-live="assertive" style={styles.form}>
        <FormTextField
          fieldKey="joinDate"
          label={texts.joinDate()}
          value={formatDayAccordingToOrg(createdAt)}
          disabled
        />
        <FormTextField
          fieldKey="expiryTs"
          label={texts.expiryDateTime()}
          value={
            expiryTs
              ? formatTimeAccordingToOrg({ value: expiryTs, showDate: true, dateFormat: 'll' })
              : texts.noExpiry()
          }
          disabled
        />
        {questions.isLoading && <LoadingShimmer />}
        {!!questions.error && <FetchFailure {...questions} />}
        {[...CustomFieldHelper.buildFields(definitions)].map(([key, { customField }]) => {
          const { key: _, ...definition } = customField;
          return (
            <CustomField
              key={key}
              {...definition}
              fieldKey={key}
              value={values[key]}
              onChange={(value) => setValues((current) => ({ ...current, [key]: value }))}
              error={errors.get(key)}
              touched={hasTried || values[key] !== stored[key]}
              disabled={definition.riderInterfaceVisibility === CustomFieldVisibility.View}
              onWaiting={(isWaiting) =>
                setAwaitedKeys((keys) =>
                  keys.filter((each) => each !== key).concat(isWaiting ? key : []),
                )
              }
            />
          );
        })}
        {isEditable && (
          <FormSubmitButton
            handleSubmit={handleSubmit}
            isLoading={isSaving || awaitedKeys.length > 0}
            disabled={isLeaving || isSameAnswer(values, stored)}
            testButtonId="groupMembershipSubmitBtn"
          />
        )}
        <CancelButton
          title={texts.leaveButton()}
          onPress={onLeave}
          loading={isLeaving}
          disabled={isSaving}
        />
      </View>
    </FormScreen>
  );
};

const texts = st.screens.group;

/** The errors of the fields that can't stay empty, by key. */
const findMissing = (
  definitions: CustomFieldDefinition[],
  values: GroupMembership['metadata'],
): Map<string, string> =>
  new Map(
    definitions
      .filter((definition) => definition.isRequired && isAnswerable(definition))
      .filter(({ key }) => values[key] === undefined || values[key] === '')
      .map(({ key, label }) => [key, st.common.fieldRequired({ field: label })]),
  );

const styles = StyleSheet.create({ form: { gap: 12 } });

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { handleSilently } from '@/app/errors/handleSilently';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { FormCustomField } from '@/screens/customFields/FormCustomField';
import { FormEnd } from '@/ui/fields/FormEnd';
import { useFieldForm } from '@/ui/fields/useFieldForm';
import { DecisionGuard } from '@/ui/guards/DecisionGuard';
import { useIsReturning } from '@/ui/navigation/useIsReturning';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { useFetched } from '@/ui/state/useFetched';
import { getRequestCustomFields } from './requestCustomFields';

/** By the keys of their questions. */
export type Answers = Record<string, unknown>;

interface Props {
  estimateInputStore: EstimateInputStore;
  onSubmit: (answers: Answers) => Promise<void>;
  isLoading?: boolean;
  /** Lists what is missing before the form is first sent. */
  displayErrors?: boolean;
  /** Told how far down the form the first wrong answer is. */
  onUserError: (y: number) => void;
}

/** What the organisation wants to know of each ride. */
export const RequestCustomFieldsForm = ({ estimateInputStore, ...formProps }: Props) => {
  const questions = useFetched(fetchQuestions);
  const isReturning = useIsReturning();

  const beginAnswers = useEffectEvent(() => {
    // Of a rider who comes back, the answers must still be there.
    if (!isReturning) estimateInputStore.resetMetadata();
  });
  useEffect(() => beginAnswers(), []);

  if (questions.isLoading) return <LoadingShimmer />;
  if (!questions.answer) return <FetchFailure {...questions} />;

  const answers = estimateInputStore.estimateMetadataInput ?? {};
  return <InnerForm {...formProps} definitions={questions.answer} answers={answers} />;
};

async function fetchQuestions(): Promise<CustomFieldDefinition[]> {
  try {
    return await getRequestCustomFields();
  } catch (error) {
    handleSilently(error);
    throw error;
  }
}

interface InnerFormProps extends Omit<Props, 'estimateInputStore'> {
  definitions: CustomFieldDefinition[];
  answers: Answers;
}

const InnerForm = ({
  definitions,
  answers,
  onSubmit,
  isLoading = false,
  displayErrors,
  onUserError,
}: InnerFormProps) => {
  const [fields] = useState(() => CustomFieldHelper.buildFields(definitions));
  const [initialValues] = useState(() =>
    CustomFieldHelper.buildInitialValues(answers, definitions),
  );
  const form = useFieldForm({ fields, initialValues, onSubmit, displayErrors });

  // The rider is led to one wrong answer for each attempt, and then left to mend them all.
  const toldAttempt = useRef(0);
  const tellError = (y: number) => {
    if (toldAttempt.current === form.submitCount) return;
    toldAttempt.current = form.submitCount;
    onUserError(y);
  };

  return (
    <View aria-live="assertive" style={styles.form}>
      {[...fields].map(([key, { customField }]) => (
        <View
          key={key}
          onLayout={({ nativeEvent }) => form.errors[key] && tellError(nativeEvent.layout.y)}
        >
          <FormCustomField customField={customField} form={form} />
        </View>
      ))}
      {/* Its button books a journey, and pays for it. */}
      <DecisionGuard>
        <FormEnd form={form} fields={fields} isLoading={isLoading} />
      </DecisionGuard>
    </View>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingBottom: 16 },
});

import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocation, useNavigationType } from 'react-router';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { handleError } from '@/app/errors/handleError';
import { readServerError } from '@/app/errors/readFailure';
import { CustomFieldVisibility } from '@/domain/enumerations/CustomFieldVisibility';
import type { CustomFieldDefinition } from '@/domain/records/CustomFieldDefinition';
import { CustomField } from '@/screens/customFields/CustomField';
import { CustomFieldHelper } from '@/screens/customFields/CustomFieldHelper';
import { RetryButton } from '@/ui/buttons/RetryButton';
import { ErrorSummary } from '@/ui/fields/ErrorSummary';
import { useFieldForm } from '@/ui/fields/useFieldForm';
import { FormSubmitButton } from '@/ui/lists/FormSubmitButton';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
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
  const [attempt, setAttempt] = useState(1);
  const [loaded, setLoaded] = useState<Loaded>({ attempt: 0 });
  const isReturning = useIsReturning();

  useEffect(() => {
    void loadDefinitions().then((answer) => setLoaded({ attempt, ...answer }));
  }, [attempt]);

  const beginAnswers = useEffectEvent(() => {
    if (!isReturning) estimateInputStore.resetMetadata();
  });
  useEffect(() => beginAnswers(), []);

  if (loaded.definitions) {
    const answers = estimateInputStore.estimateMetadataInput ?? {};
    return <InnerForm {...formProps} definitions={loaded.definitions} answers={answers} />;
  }
  return loaded.attempt === 0 ? (
    <LoadingShimmer />
  ) : (
    <View style={styles.form}>
      <RetryButton
        onRetryPress={async () => setAttempt(attempt + 1)}
        isLoading={loaded.attempt < attempt}
        message={loaded.message}
      />
    </View>
  );
};

interface Loaded {
  /** 0 before the first has ended. */
  attempt: number;
  definitions?: CustomFieldDefinition[];
  /** The server's own words. */
  message?: string;
}

async function loadDefinitions(): Promise<Omit<Loaded, 'attempt'>> {
  try {
    return { definitions: await getRequestCustomFields() };
  } catch (error) {
    handleError({ error, silent: true });
    return { message: readServerError(error).message };
  }
}

/** Whether the rider has come back from a later step: what they answered must still be there. */
function useIsReturning(): boolean {
  const { key } = useLocation();
  return useNavigationType() === 'POP' && key !== FIRST_ENTRY;
}
const FIRST_ENTRY = 'default';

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
      {[...fields].map(([key, { customField }]) => {
        const { key: _, ...definition } = customField;
        const props = form.getFieldProps(key);
        return (
          <View
            key={key}
            onLayout={({ nativeEvent }) => props.error && tellError(nativeEvent.layout.y)}
          >
            <CustomField
              {...definition}
              {...props}
              fieldKey={key}
              disabled={definition.riderInterfaceVisibility === CustomFieldVisibility.View}
              setFieldTouched={() => form.touch(key)}
              onWaiting={(isWaiting) => form.setWaiting(key, isWaiting)}
            />
          </View>
        );
      })}
      <ErrorSummary
        key={form.submitCount}
        fields={fields}
        errors={form.errors}
        style={styles.summary}
      />
      <FormSubmitButton
        handleSubmit={() => void form.submit()}
        isLoading={isLoading || form.isWaiting}
        testButtonId="customFieldBtn"
      />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { paddingHorizontal: 16, paddingBottom: 16 },
  summary: { marginTop: 16 },
});

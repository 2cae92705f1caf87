import type { ComponentProps } from 'react';
import { FormSubmitButton } from '@/ui/buttons/FormSubmitButton';
import { ErrorSummary } from './ErrorSummary';
import type { useFieldForm } from './useFieldForm';

interface Props extends Pick<ComponentProps<typeof ErrorSummary>, 'fields' | 'onNewErrors'> {
  form: Pick<
    ReturnType<typeof useFieldForm<Record<string, unknown>>>,
    'submitCount' | 'errors' | 'isWaiting' | 'submit'
  >;
  isLoading: boolean;
}

/** What is wrong with a form, and the button that sends it. */
export const FormEnd = ({ form, isLoading, ...summaryProps }: Props) => (
  <>
    <ErrorSummary
      {...summaryProps}
      key={form.submitCount}
      errors={form.errors}
      style={{ marginTop: 16 }}
    />
    <FormSubmitButton
      handleSubmit={() => void form.submit()}
      isLoading={isLoading || form.isWaiting}
      testButtonId="customFieldBtn"
    />
  </>
);

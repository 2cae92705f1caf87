import { useFormik } from 'formik';
import { useEffect, useState } from 'react';
import type { AnySchema } from 'yup';
import { useAction } from '@/ui/state/useAction';

export interface FormField {
  label: string;
  /** Without one, everything passes. */
  schema?: AnySchema;
  /** Whether the field shows that it can't stay empty. */
  isRequired?: boolean;
}

interface Options<Values> {
  /** By key, in the order in which errors are listed. */
  fields: ReadonlyMap<string, FormField>;
  initialValues: Values;
  /** Receives the values once all rules pass. Until it has settled, the form can't be sent again. */
  onSubmit: (values: Values) => Promise<unknown>;
  /** Whether the form lists its errors before it is first sent. */
  displayErrors?: boolean;
}

/** A form that judges its fields when it is sent, never while the rider still writes. */
export function useFieldForm<Values extends Record<string, unknown>>({
  fields,
  initialValues,
  onSubmit,
  displayErrors = false,
}: Options<Values>) {
  const [awaitedKeys, setAwaitedKeys] = useState<string[]>([]);
  const isWaiting = awaitedKeys.length > 0;
  const form = useFormik<Values>({
    initialValues,
    validate: (values) => findErrors(fields, values),
    validateOnBlur: false,
    validateOnChange: false,
    onSubmit,
  });
  const { values, submitCount, validateForm } = form;
  // `findErrors` gives one text for each field.
  const errors: Record<string, string | undefined> = { ...form.errors } as Record<string, string>;
  const touched: Record<string, unknown> = form.touched;

  useEffect(() => {
    if (displayErrors) void validateForm();
  }, [displayErrors, validateForm]);

  /** The rider has been at the field: its error is out of date. */
  const touch = (key: string) => {
    form.setFieldError(pathOf(key), undefined);
    void form.setFieldTouched(pathOf(key), true, false);
  };

  /** While a field's answer is on its way, such as a file, the form can't be sent without it. */
  const setWaiting = (key: string, isAwaited: boolean) =>
    setAwaitedKeys((keys) => keys.filter((each) => each !== key).concat(isAwaited ? key : []));

  const { run: submit } = useAction(async () => {
    if (!isWaiting) await form.submitForm();
  });

  const getFieldProps = <Key extends keyof Values & string>(key: Key) => ({
    value: values[key],
    error: errors[key],
    touched: submitCount > 0 || !!touched[key],
    onChange: (value: Values[Key]) => {
      void form.setFieldValue(pathOf(key), value, false);
      touch(key);
    },
  });

  return { errors, submitCount, isWaiting, setWaiting, submit, touch, getFieldProps };
}

function findErrors(
  fields: ReadonlyMap<string, FormField>,
  values: Record<string, unknown>,
): Record<string, string> {
  const errors: Record<string, string> = {};
  for (const [key, { schema }] of fields) {
    try {
      schema?.validateSync(values[key]);
    } catch (error) {
      errors[key] = (error as Error).message;
    }
  }
  return errors;
}

/** Formik takes a dot in a bare key for a way into an object. */
const pathOf = (key: string) => `[${JSON.stringify(key)}]`;

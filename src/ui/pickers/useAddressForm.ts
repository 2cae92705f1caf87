import { useEffect, useState } from 'react';
import { AddressFormatter } from '@/api-client/addresses/AddressFormatter';
import { captureError } from '@/app/errors/captureError';
import { HostStore } from '@/app/hosts/HostStore';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { AddressFieldName } from '@/domain/enumerations/AddressFieldName';
import type { Choice } from '@/ui/fields/Choice';

interface AddressForm {
  /** In the order in which the country writes an address. */
  fields: AddressFieldName[];
  labels: Partial<Record<AddressFieldName, string>>;
  country: Choice;
  zones: Choice[];
  countries: Choice[];
}

interface State {
  /** Missing until it has been loaded. */
  form?: AddressForm;
  hasFailed: boolean;
  isRetrying: boolean;
  retry: () => Promise<void>;
}

const HIDDEN_FIELDS: (AddressFieldName | undefined)[] = [
  undefined,
  AddressFieldName.Phone,
  AddressFieldName.Company,
];

/** The form for an address of the country, once it is known; until then the last one. */
export function useAddressForm(countryCode: string): State {
  const [formatter] = useState(
    () => new AddressFormatter(HostStore.getHost(), LanguageHelper.getCurrentLanguageCode()),
  );
  const [countries, setCountries] = useState<Choice[]>();
  const [form, setForm] = useState<Omit<AddressForm, 'countries'>>();
  const [attempt, setAttempt] = useState(1);
  const [failedAttempt, setFailedAttempt] = useState<number>();

  useEffect(() => {
    formatter
      .getCountries()
      .then((all) => setCountries(all.map(toChoice)))
      .catch(captureError);
  }, [formatter, attempt]);

  useEffect(() => {
    if (!countryCode) return;

    let isCurrent = true;
    const load = async () => {
      const country = await formatter.getCountry(countryCode);
      const rows = await formatter.getOrderedFields(countryCode);
      if (!isCurrent || !country) return;

      setForm({
        fields: rows
          .flat()
          .filter((field): field is AddressFieldName => !HIDDEN_FIELDS.includes(field)),
        labels: formatter.createLabelTable(country),
        country: toChoice(country),
        zones: country.zones.map(toChoice),
      });
    };
    load().catch((error: unknown) => {
      // The countries are open to all: a refusal says nothing of the sign-in.
      captureError(error);
      if (isCurrent) setFailedAttempt(attempt);
    });
    return () => {
      isCurrent = false;
    };
  }, [countryCode, formatter, attempt]);

  return {
    form: form && { ...form, countries: countries ?? [form.country] },
    hasFailed: failedAttempt !== undefined,
    isRetrying: failedAttempt !== attempt,
    retry: async () => setAttempt(attempt + 1),
  };
}

const toChoice = ({ code, name }: { code: string; name: string }): Choice => ({
  value: code,
  label: name,
});

export type Country = {
  name: string;
  code: string;
  continent: string;
  phoneNumberPrefix: string;
  autocompletionField: string;
  provinceKey: string;
  labels: CountryLabels;
  /** Lines are divided by "_" and hold tokens such as {city}. */
  formatting: { edit: string | null; show: string | null };
  /** Provinces or states. */
  zones: { name: string; code: string }[];
};

export type CountryLabels = {
  address1: string;
  address2: string;
  city: string;
  company: string;
  country: string;
  firstName: string;
  lastName: string;
  phone: string;
  postalCode: string;
  zone: string;
};

export type PostalAddress = {
  version: number;
  company?: string;
  firstName?: string;
  lastName?: string;
  address1: string;
  /** May be empty. */
  address2: string;
  city: string;
  /** Code of a zone of the country. */
  province?: string;
  zip: string;
  /** Code of the country. */
  country: string;
  phone?: string;
};

import { number, object, string } from 'yup';

export const IAddressSchema = object({
  version: number().required(),
  company: string(),
  firstName: string(),
  lastName: string(),
  address1: string().required(),
  // May be empty.
  address2: string().defined(),
  city: string().required(),
  province: string(),
  zip: string().required(),
  country: string().required(),
  phone: string(),
}).strict();

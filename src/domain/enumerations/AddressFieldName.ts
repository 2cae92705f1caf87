/**
 * Names the fields of an address. Two values differ from their keys: PostalCode is 'zip' and Zone
 * is 'province'.
 */
export const AddressFieldName = {
  FirstName: 'firstName',
  LastName: 'lastName',
  Country: 'country',
  City: 'city',
  PostalCode: 'zip',
  Zone: 'province',
  Address1: 'address1',
  Address2: 'address2',
  Phone: 'phone',
  Company: 'company',
} as const;
export type AddressFieldName = (typeof AddressFieldName)[keyof typeof AddressFieldName];

import { AddressFieldName } from '@/domain/enumerations/AddressFieldName';

/** What a required address needs. */
export const AddressInputRequiredFields: Partial<Record<AddressFieldName, boolean>> = {
  [AddressFieldName.FirstName]: true,
  [AddressFieldName.LastName]: true,
  [AddressFieldName.Country]: false,
  [AddressFieldName.City]: false,
  [AddressFieldName.PostalCode]: false,
  [AddressFieldName.Zone]: false,
  [AddressFieldName.Address1]: true,
  [AddressFieldName.Address2]: false,
};

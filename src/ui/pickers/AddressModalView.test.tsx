import { fireEvent, render, screen } from '@testing-library/react-native';
import { AddressFormatter } from '@/api-client/addresses/AddressFormatter';
import type { Country } from '@/domain/records/Country';
import { AddressModalView } from './AddressModalView';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));

const country = (code: string, city: string): Country => ({
  name: code,
  code,
  continent: '',
  phoneNumberPrefix: '',
  autocompletionField: '',
  provinceKey: '',
  labels: {
    address1: 'Street',
    address2: '',
    city,
    company: 'Company',
    country: 'Country',
    firstName: '',
    lastName: '',
    phone: 'Phone',
    postalCode: '',
    zone: 'Province',
  },
  formatting: { edit: '{company}_{address1}_{city}{province}_{country}_{phone}', show: null },
  zones: [{ code: 'ON', name: 'Ontario' }],
});

test('an address is laid out by its country; Done hands back the whole of it', async () => {
  jest.spyOn(AddressFormatter.prototype, 'getCountries').mockRejectedValue(new Error('offline'));
  jest.spyOn(AddressFormatter.prototype, 'getCountry').mockResolvedValue(country('CA', 'Town'));
  const onChange = jest.fn();
  const address = {
    version: 1,
    country: 'CA',
    province: 'ON',
    address1: '',
    address2: '',
    city: '',
  };
  render(
    <AddressModalView
      value={{ ...address, zip: 'K1A' }}
      onChange={onChange}
      onDismiss={() => {}}
    />,
  );
  const city = await screen.findByTestId('city');

  expect(screen.queryByLabelText('Phone')).toBeNull();
  expect(screen.queryByLabelText('Company')).toBeNull();
  expect(screen.getByText('Ontario')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Country' })).toHaveAccessibilityValue({ text: 'CA' });

  fireEvent.changeText(city, 'Ottawa');
  fireEvent.press(screen.getByRole('button', { name: 'Done' }));
  expect(onChange).toHaveBeenCalledWith({ ...address, zip: 'K1A', city: 'Ottawa' });
});

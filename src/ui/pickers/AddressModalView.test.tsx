import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AddressFormatter } from '@/api-client/addresses/AddressFormatter';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import type { Country } from '@/domain/records/Country';
import { AddressModalView } from './AddressModalView';

const mockNavigate = jest.fn();
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: mockNavigate }),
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

const address = {
  version: 1,
  country: 'CA',
  province: 'ON',
  address1: '',
  address2: '',
  city: '',
  zip: 'K1A',
};

const draw = async () => {
  jest.spyOn(AddressFormatter.prototype, 'getCountries').mockRejectedValue(new Error('offline'));
  jest.spyOn(AddressFormatter.prototype, 'getCountry').mockResolvedValue(country('CA', 'Town'));
  const onChange = jest.fn();
  render(<AddressModalView value={address} onChange={onChange} onDismiss={() => {}} />);
  await screen.findByTestId('city');
  return onChange;
};
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));

test('an address is laid out by its country; Done hands back the whole of it', async () => {
  const onChange = await draw();
  expect(screen.queryByLabelText('Phone')).toBeNull();
  expect(screen.queryByLabelText('Company')).toBeNull();
  expect(screen.getByText('Ontario')).toBeTruthy();
  expect(screen.getByRole('button', { name: 'Country' })).toHaveAccessibilityValue({ text: 'CA' });

  fireEvent.changeText(screen.getByTestId('city'), 'Ottawa');
  press('Done');
  expect(onChange).toHaveBeenCalledWith({ ...address, city: 'Ottawa' });
});

test('another country leaves the old one’s province behind', async () => {
  const onChange = await draw();
  press('Country');
  await act(async () => mockNavigate.mock.lastCall[1].onSubmit('FR'));
  press('Done');
  expect(onChange).toHaveBeenCalledWith({ ...address, country: 'FR', province: undefined });
});

test('a form that can’t be had is asked for again, and a refusal of it signs nobody out', async () => {
  const signOut = jest.spyOn(RootNavigation, 'reset').mockImplementation();
  const refusal = Object.assign(new Error('Forbidden'), { response: { status: 403 } });
  jest.spyOn(AddressFormatter.prototype, 'getCountries').mockRejectedValue(refusal);
  jest.spyOn(AddressFormatter.prototype, 'getCountry').mockRejectedValue(refusal);
  render(<AddressModalView value={address} onChange={() => {}} onDismiss={() => {}} />);
  const retry = await screen.findByRole('button', { name: 'Retry' });
  expect(signOut).not.toHaveBeenCalled();

  jest.spyOn(AddressFormatter.prototype, 'getCountry').mockResolvedValue(country('CA', 'Town'));
  fireEvent.press(retry);
  expect(await screen.findByTestId('city')).toBeTruthy();
});

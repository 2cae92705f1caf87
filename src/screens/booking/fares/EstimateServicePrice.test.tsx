import { render, screen } from '@testing-library/react-native';
import type { FareRedemption } from '@/domain/records/Fare';
import { EstimateServicePrice } from './EstimateServicePrice';

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({}) }));

const promo = { type: 'promo' } as FareRedemption;
const pass = { type: 'storedValue' } as FareRedemption;

test.each([
  { cost: 500, total: 500, redemptions: [], texts: ['$5.00'] },
  { cost: 500, total: 300, redemptions: [promo], texts: ['$3.00', '$5.00'] },
  { cost: 500, total: 0, redemptions: [promo], texts: ['Free', '$5.00'] },
  { cost: 500, total: 0, redemptions: [promo, pass], texts: ['No charge', '$5.00'] },
  { cost: 0, total: 0, redemptions: [pass], texts: ['Free'] },
])('$total of $cost reads $texts', async ({ cost, total, redemptions, texts }) => {
  const fare = { cost, total, discount: cost - total, currency: 'cad' };
  await render(<EstimateServicePrice fareTarget={{ fare, fareRedemptions: redemptions }} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(texts);
});

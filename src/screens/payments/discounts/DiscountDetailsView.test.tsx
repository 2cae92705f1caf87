import { render, screen } from '@testing-library/react-native';
import type { DiscountType } from '@/domain/enumerations/DiscountType';
import { DiscountDetailsView } from './DiscountDetailsView';
import { DiscountNameRenderer } from './DiscountNameRenderer';

test('tells what was taken off a fare, kind by kind, the largest first', async () => {
  const fare = { cost: 1000, discount: 750, total: 250, currency: 'cad' };
  await render(
    <DiscountDetailsView
      fare={fare}
      fareRedemptions={[
        { type: 'promo', amount: 100, currency: 'cad' },
        { type: 'timeBased', amount: 50, currency: 'cad' },
        { type: 'promo', amount: 200, currency: 'cad' },
        { type: 'storedValue', amount: 400, currency: 'jpy' },
      ]}
    />,
  );
  const amounts = screen.getAllByText(/\d/).map(({ children }) => children.join(''));
  expect(amounts).toEqual(['$10.00', '-$2.00', '-$1.00', '-¥400', '-$0.50', '$2.50']);
});

test.each([
  ['promo', 'Promo'],
  ['loyaltyBonus', 'Discount • Loyalty Bonus'],
  ['summer2026Sale_for-ALL', 'Discount • Summer2026 Sale For All'],
])('%s is called "%s"', (type, name) => {
  expect(DiscountNameRenderer.getDiscountName(type as DiscountType)).toBe(name);
});

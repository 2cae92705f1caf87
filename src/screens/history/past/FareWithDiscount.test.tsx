import { fireEvent, render, screen } from '@testing-library/react-native';
import type { Request } from '@/domain/records/Request';
import { FareWithDiscount } from './FareWithDiscount';

const rideFor = (total: number) =>
  ({ fare: { cost: 500, discount: 500 - total, total, currency: 'usd' } }) as Request;

test.each([
  ['no tip', null, '$5.00 fare'],
  ['a tip', { amount: 150, currency: 'usd' }, '$5.00 fare • $1.50 tip'],
  ['a declined tip', { amount: 0, currency: 'usd' }, '$5.00 fare • $0.00 tip'],
])('a fare with %s', async (_, tip, text) => {
  await render(
    <FareWithDiscount request={rideFor(500)} tip={tip} handleFareInfoPress={jest.fn()} />,
  );
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
});

test('a reduced fare leads to what reduced it', async () => {
  const handlePress = jest.fn();
  const ride = rideFor(300);
  await render(<FareWithDiscount request={ride} tip={null} handleFareInfoPress={handlePress} />);
  await fireEvent.press(screen.getByRole('link'));
  expect(handlePress).toHaveBeenCalledWith(ride);
});

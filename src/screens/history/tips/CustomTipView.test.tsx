import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomTipView } from './CustomTipView';

const onAddTip = jest.fn();

async function type(currency: string, cost: number, ...texts: string[]) {
  onAddTip.mockClear();
  const fare = { cost, discount: 0, total: cost, currency };
  await render(<CustomTipView fare={fare} onAddTip={onAddTip} />);
  for (const text of texts) await fireEvent.changeText(screen.getByTestId('tipInput'), text);
  await fireEvent.press(screen.getByText('Add Tip'));
  return onAddTip.mock.calls.flat()[0] as number | undefined;
}

test.each([
  ['usd', ['2.5'], 250],
  ['usd', ['2,5'], 250],
  ['usd', ['2.5', '2.5.0'], 250],
  ['usd', ['0.25'], undefined],
  ['usd', [], undefined],
  ['jpy', ['1000', '1000.5'], 1000],
  ['isk', ['10', '10,5'], 1000],
  ['krw', ['1000.5'], 1000],
  ['krw', ['0'], 0],
  ['krw', ['.'], undefined],
])('typed in %s, %j makes a tip of %s', async (currency, texts, amount) => {
  expect(await type(currency, 1000, ...texts)).toBe(amount);
});

test('too small a tip is told the least, and the share of the fare unless the ride was free', async () => {
  await type('usd', 1000, '0.25');
  screen.getByText('Tip cannot be less than $0.50');
  screen.getByText('About 3% of your $10.00 fare');
  await screen.unmount();
  await type('usd', 0, '5');
  expect(screen.queryByText(/of your/)).toBeNull();
});

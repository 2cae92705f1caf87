import { fireEvent, render, waitFor } from '@testing-library/react-native';
import { links } from './links';
import { StripePage } from './StripePage';

test("a link to the bank's app opens it, though Android doesn't tell whether it is there", async () => {
  jest.spyOn(links, 'canOpen').mockResolvedValue(false);
  const open = jest.spyOn(links, 'open').mockResolvedValue(true);
  const { root } = render(<StripePage html="" onAddress={jest.fn()} />);
  const staysInPage = (url: string) => fireEvent(root, 'shouldStartLoadWithRequest', { url });

  expect(staysInPage('https://bank.example/confirm')).toBe(true);
  expect(open).not.toHaveBeenCalled();
  expect(staysInPage('bankid:///?token=1')).toBe(false);
  expect(staysInPage('intent://pay?token=1#Intent;package=a.bank;scheme=bank;end')).toBe(false);
  await waitFor(() =>
    expect(open.mock.calls).toEqual([['bankid:///?token=1'], ['bank://pay?token=1']]),
  );
});

import { act, render } from '@testing-library/react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { handleSilently } from '@/app/errors/handleSilently';
import { RootNavigation } from '@/app/navigation/RootNavigation';
import { deleteRider } from '@/app/requests/riderRecords';
import { SessionEnd } from '@/app/signin/SessionEnd';
import { Account } from './Account';

let mockDeleteAccount = () => {};
jest.mock('./AccountView', () => ({
  AccountView: ({ deleteAccount }: { deleteAccount: () => void }) => {
    mockDeleteAccount = deleteAccount;
    return null;
  },
}));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({}),
}));
jest.mock('@/app/requests/riderRecords');
jest.spyOn(RootNavigation, 'reset').mockReturnValue();
jest.spyOn(AlertHelper, 'alert').mockReturnValue();

const failWith = (status: number) => Object.assign(new Error(), { response: { status } });

test('a call that is refused while the account is deleted ends no other login; a later one does', async () => {
  const afterRefusal = jest.spyOn(SessionEnd, 'afterRefusal');
  let refuse = () => {};
  jest
    .mocked(deleteRider)
    .mockReturnValue(new Promise((_, reject) => (refuse = () => reject(failWith(409)))));
  await render(<Account />);
  await act(async () => mockDeleteAccount());
  handleSilently(failWith(401));
  expect(afterRefusal).not.toHaveBeenCalled();

  await act(async () => refuse());
  handleSilently(failWith(401));
  expect(afterRefusal).toHaveBeenCalledTimes(1);
});

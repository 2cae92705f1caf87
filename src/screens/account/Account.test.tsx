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
const alert = jest.spyOn(AlertHelper, 'alert').mockReturnValue();
const afterRefusal = jest.spyOn(SessionEnd, 'afterRefusal');
beforeEach(() => jest.clearAllMocks());

const failWith = (status: number) => Object.assign(new Error(), { response: { status } });

test('a call that is refused while the account is deleted ends no other login; a later one does', async () => {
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

test.each([401, 403])(
  'whoever is refused (%i) to delete their account reads so, and stays',
  async (status) => {
    jest.mocked(deleteRider).mockRejectedValue(failWith(status));
    await render(<Account />);
    await act(async () => mockDeleteAccount());
    expect(afterRefusal).not.toHaveBeenCalled();
    expect(alert).toHaveBeenCalledTimes(1);
  },
);

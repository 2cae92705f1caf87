import { ApiClient } from '@/api-client/client/ApiClient';
import { authenticationSession } from '@/device/authenticationSession';
import { SSOHelper } from './SSOHelper';

const host = 'https://agency.example';
const client = new ApiClient({ host });
const auth = jest.spyOn(client.workos, 'auth');
const open = jest.spyOn(authenticationSession, 'open');
jest.spyOn(authenticationSession, 'getReturnAddress').mockReturnValue('agency://login');

test.each([
  { result: { type: 'cancel' }, expected: { ssoSessionStatus: 'cancel' } },
  { result: { type: 'dismiss' }, expected: { ssoSessionStatus: 'dismiss' } },
  {
    result: { type: 'success', url: 'agency://login?code=a%2Bb' },
    expected: { code: 'a+b', ssoSessionStatus: 'success' },
  },
  { result: { type: 'success', url: 'agency://login' }, expected: 'Incorrectly formatted' },
  { result: { type: 'locked' }, expected: 'did not return a valid url' },
])('the page ends with $result', async ({ result, expected }) => {
  auth.mockResolvedValue({ authorizationUrl: 'https://identity.example' });
  open.mockResolvedValue(result);
  const code = SSOHelper.getWorkosCode(client, host);
  if (typeof expected === 'string') await expect(code).rejects.toThrow(expected);
  else await expect(code).resolves.toEqual(expected);
});

test('without an address no page opens', async () => {
  auth.mockResolvedValue({});
  open.mockClear();
  await expect(SSOHelper.getWorkosCode(client, host)).rejects.toThrow('authorizationUrl');
  expect(open).not.toHaveBeenCalled();
});

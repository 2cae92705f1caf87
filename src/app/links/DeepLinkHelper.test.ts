import { links } from '@/device/links';
import { DeepLinkAction } from './DeepLinkAction';
import { DeepLinkHelper } from './DeepLinkHelper';

jest.mock('@/device/links', () => ({ links: { getInitial: jest.fn(), subscribe: jest.fn() } }));
const getInitial = jest.mocked(links.getInitial);
const subscribe = jest.mocked(links.subscribe);
const unsubscribe = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  subscribe.mockReturnValue(unsubscribe);
  DeepLinkHelper.initialDeepLink = null;
});

const estimate = encodeURIComponent(
  'https://rider/estimate?address=Main+St%20%26%20%31st&serviceId=s#x',
);

test.each([
  [
    `https://go.here.example/a?b=c&link=${estimate}#d`,
    { url: DeepLinkAction.Estimate, query: { address: 'Main St & 1st', serviceId: 's' } },
  ],
  ['here://?link=https://rider/login', { url: DeepLinkAction.Login, query: {} }],
  [
    'here://?link=https://rider/login?id=100%',
    { url: DeepLinkAction.Login, query: { id: '100%' } },
  ],
  ['here://home?link=', undefined],
  ['here://home#?link=a', undefined],
])('%s asks for %j', (link, asked) => {
  expect(DeepLinkHelper.parseDeepLink(link)).toEqual(asked);
});

test('the link that opened the app is acted on once in a run, whichever screen listens', async () => {
  getInitial.mockResolvedValue('here://?link=a');
  const [first, second] = [jest.fn(), jest.fn()];

  await new DeepLinkHelper(first).startListening();
  await new DeepLinkHelper(second).startListening();
  expect(first.mock.calls).toEqual([[{ url: 'here://?link=a' }]]);
  expect(second).not.toHaveBeenCalled();
  expect(subscribe.mock.calls).toEqual([[first], [second]]);
});

test('a screen that goes while the system is asked neither listens nor takes the link', async () => {
  getInitial.mockResolvedValue('here://?link=a');
  const action = jest.fn();
  const listener = new DeepLinkHelper(action);
  const starting = listener.startListening();
  listener.stopListening();
  await starting;
  expect(action).not.toHaveBeenCalled();
  expect(subscribe).not.toHaveBeenCalled();

  await listener.startListening();
  expect(action).toHaveBeenCalledTimes(1);
  listener.stopListening();
  expect(unsubscribe).toHaveBeenCalledTimes(1);
});

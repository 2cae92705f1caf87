import { Constants } from '@/app/configuration/Constants';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { deviceFacts } from '@/device/deviceFacts';
import { MAKER } from '@/domain/constants/MAKER';
import type { Organization } from '@/domain/records/Organization';
import type { Rider } from '@/domain/records/Rider';
import { type RecordingServer, startRecordingServer } from '../../../test/recordingServer';
import { AnalyticsHelper } from './AnalyticsHelper';
import { EventName } from './EventName';
import { MixpanelAnalyticsClient } from './MixpanelAnalyticsClient';

jest.mock('@/app/configuration/Constants', () => {
  const { Constants } = jest.requireActual('@/app/configuration/Constants');
  return { Constants: { ...Constants, MIXPANEL_TOKEN: 'the-agency' } };
});
jest.mock('@/device/deviceFacts', () => ({
  deviceFacts: {
    modelName: 'Fairly Old Phone',
    isInDevelopmentClient: false,
    getWebViewUserAgent: async () => null,
  },
}));

let server: RecordingServer;

beforeAll(async () => {
  server = await startRecordingServer(() => ({ body: '1' }));
  Constants.MIXPANEL_HOST = server.host;
});
beforeEach(() => server.sent.splice(0));
afterAll(() => server.close());

const signIn = (featureFlags: string[], rider: Partial<Rider> = {}) => {
  const organization = { id: 'o', name: 'Åsnes', isTestOnly: true, featureFlags };
  Object.assign(AuthenticatorHelper, {
    userId: 'u',
    organization: organization as Organization,
    rider: rider as Rider,
  });
};

/** The events as they came over the wire, once there are so many. */
const receive = async (count: number) => {
  while (server.sent.length < count) await new Promise((resolve) => setTimeout(resolve, 5));
  return server.sent.map(({ url }) => {
    const data = /^\/track\/\?data=([A-Za-z0-9+/]+=*)$/.exec(url)?.[1] ?? '';
    return JSON.parse(Buffer.from(data, 'base64').toString()) as {
      event: string;
      properties: Record<string, unknown>;
    };
  });
};

test('an event carries who, where and on what, and only where the organisation wants it', async () => {
  signIn([]);
  AnalyticsHelper.track(EventName.RequestRide);
  signIn(['enableDodudEruMixpanelAnalytics'], { email: `ann@${MAKER.domain}` });
  AnalyticsHelper.track(EventName.SelectService, {
    estimateId: 'e',
    organizationId: 'the caller’s',
    platform: 'the caller’s',
  });

  expect(await receive(1)).toEqual([
    {
      event: '*Click* DodudEru | SelectService-Button',
      properties: expect.objectContaining({
        estimate_id: 'e',
        organization_id: 'o',
        organization_name: 'Åsnes',
        yarvo_user_id: 'u',
        test_organization: 'true',
        yarvo_employee: 'true',
        platform: 'the caller’s',
        model_name: 'Fairly Old Phone',
        token: 'the-agency',
        distinct_id: expect.stringMatching(/^[0-9a-f-]{36}$/),
        user_agent: '',
      }),
    },
  ]);
});

test('a screen view counts in a build, not in the development client', async () => {
  signIn(['enableDodudEruMixpanelAnalytics']);
  Object.assign(deviceFacts, { isInDevelopmentClient: true });
  await AnalyticsHelper.setScreen('Help');
  Object.assign(deviceFacts, { isInDevelopmentClient: false });
  await AnalyticsHelper.setScreen('Legal');

  expect(await receive(1)).toMatchObject([
    { event: 'screen_view', properties: { screen: 'Legal', yarvo_employee: 'false' } },
  ]);
});

test('events wait for the identifier, then the newest goes first', async () => {
  let identify: (id: string) => void = () => {};
  const client = new MixpanelAnalyticsClient('t', () => new Promise((done) => (identify = done)));
  const pushed = jest.spyOn(client, 'pushEvent').mockResolvedValue();

  for (const name of ['a', 'b', 'c']) client.track(name, {});
  expect(pushed).not.toHaveBeenCalled();
  identify('id');
  await new Promise(process.nextTick);
  expect(pushed.mock.calls.map(([{ name }]) => name)).toEqual(['c', 'b', 'a']);
});

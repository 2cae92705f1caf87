import type { StripeConfiguration } from '@/domain/records/StripeConfiguration';
import {
  isStripeClientSafeV1,
  isStripeClientSafeV2,
  isStripeConfigurationBackendV1,
  isStripeConfigurationBackendV2,
} from './stripeConfiguration';

const connected = {
  yarvoPublishableApiKey: 'pk',
  yarvoClientId: 'ca',
  customerAccountId: 'acct',
  mode: null,
};
const secret = { secretApiKey: 'sk' };

const configurations: [string, StripeConfiguration, string][] = [
  ['own keys', { clientSafe: { connectionType: 'manual', publishableApiKey: null } }, 'V1'],
  [
    'own keys with their secret',
    {
      clientSafe: { ...connected, connectionType: 'manual', publishableApiKey: 'pk' },
      clientUnsafe: secret,
    },
    'V1 BackendV1',
  ],
  [
    'own keys without a key',
    { clientSafe: { ...connected, connectionType: 'manual' }, clientUnsafe: secret },
    '',
  ],
  [
    'a connected account',
    { clientSafe: { ...connected, connectionType: 'connect' } },
    'V2 BackendV2',
  ],
  [
    'a connected account without a mode',
    {
      clientSafe: {
        connectionType: 'connect',
        yarvoPublishableApiKey: 'pk',
        yarvoClientId: 'ca',
        customerAccountId: 'acct',
      },
    },
    '',
  ],
  ['no readable part', { clientUnsafe: secret }, ''],
];

test.each(configurations)('%s', (_, configuration, versions) => {
  const { clientSafe = {} } = configuration;
  const held = [
    isStripeClientSafeV1(clientSafe) && 'V1',
    isStripeClientSafeV2(clientSafe) && 'V2',
    isStripeConfigurationBackendV1(configuration) && 'BackendV1',
    isStripeConfigurationBackendV2(configuration) && 'BackendV2',
  ];
  expect(held.filter(Boolean).join(' ')).toBe(versions);
});

import { StripeConnectionType } from '@/domain/enumerations/StripeConnectionType';
import type { StripeClientSafe, StripeConfiguration } from '@/domain/records/StripeConfiguration';
import { hasKeys } from './hasKeys';

/** The organisation's own keys. */
export function isStripeClientSafeV1(clientSafe: StripeClientSafe): boolean {
  return (
    clientSafe.connectionType === StripeConnectionType.Manual &&
    hasKeys(clientSafe, 'publishableApiKey')
  );
}

/** An account connected to the platform's own. */
export function isStripeClientSafeV2(clientSafe: StripeClientSafe): boolean {
  return (
    clientSafe.connectionType === StripeConnectionType.Connect &&
    hasKeys(clientSafe, 'yarvoPublishableApiKey', 'yarvoClientId', 'customerAccountId', 'mode')
  );
}

export function isStripeConfigurationBackendV1(configuration: StripeConfiguration): boolean {
  const { clientSafe, clientUnsafe } = configuration;
  return !!clientSafe && isStripeClientSafeV1(clientSafe) && hasKeys(clientUnsafe, 'secretApiKey');
}

export function isStripeConfigurationBackendV2(configuration: StripeConfiguration): boolean {
  return !!configuration.clientSafe && isStripeClientSafeV2(configuration.clientSafe);
}

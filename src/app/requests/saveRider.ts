import { demandRecord } from '@/app/answers/demandRecord';
import { ApiClientBuilder } from '@/app/clients/ApiClientBuilder';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { Rider } from '@/domain/records/Rider';
import { WRITE_TIMEOUT } from './timeouts';

type Send = (changes: Partial<Rider>) => Promise<Rider>;

/**
 * Changes the signed-in rider's own record, and takes over the one that the platform answers. False
 * when they have signed out meanwhile. `send` is for a change that travels in a way of its own.
 */
export async function saveRider(
  changes: Partial<Rider>,
  send: Send = patchRider,
): Promise<boolean> {
  const isCurrent = AuthenticatorHelper.beginSession();
  const rider = demandRecord(await send(changes));
  if (!isCurrent()) return false;

  // What the answer lacks stays as it was, or as it was sent.
  AuthenticatorHelper.optimisticallyUpdateRider({
    ...AuthenticatorHelper.rider,
    ...changes,
    ...rider,
  });
  return true;
}

/** A lost answer needs no look at the platform: the same changes may be sent again. */
const patchRider: Send = async (changes) =>
  ApiClientBuilder.build({ timeoutSeconds: WRITE_TIMEOUT }).users.patchMeRider(changes);

import { ErrorName } from '@/domain/errors/ErrorName';
import type { Failure } from './readFailure';

/** Whether the platform no longer takes the token. A banned rider stays signed in. */
export const isSignInRefused = ({ status, name }: Failure): boolean =>
  status === 401 || (status === 403 && name !== ErrorName.UserBannedError);

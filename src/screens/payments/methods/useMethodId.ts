import { useState } from 'react';
import type { ConnectedAccountType } from '@/domain/enumerations/ConnectedAccountType';
import { getDefaultMethodId } from './getDefaultMethodId';

/**
 * What the rider pays with here: their default until they choose another. Call it in an observer: right
 * after signing in, their cards come a moment later. The first default stays, whatever becomes the
 * default meanwhile: nobody pays with another card than the one they have read.
 */
export function useMethodId(...accepted: ConnectedAccountType[]) {
  const [chosenId, choose] = useState(() => getDefaultMethodId(...accepted));
  const methodId = chosenId ?? getDefaultMethodId(...accepted);
  if (methodId !== chosenId) choose(methodId);
  return [methodId, choose] as const;
}

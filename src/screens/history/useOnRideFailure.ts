import { reaction, toJS } from 'mobx';
import { useEffect } from 'react';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { useEffectEvent } from '@/ui/state/useEffectEvent';

/**
 * Calls for each ride that fails while a screen shows rides as it has once read them: the rider hears
 * of it then, and must not see it as coming after that.
 */
export function useOnRideFailure(onFailure: (ride: Request) => void): void {
  const report = useEffectEvent(onFailure);
  useEffect(
    () =>
      reaction(
        () => RequestStore.untoldFailure,
        (ride) => ride && report(toJS(ride)),
        { fireImmediately: true },
      ),
    [],
  );
}

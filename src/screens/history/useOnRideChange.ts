import { reaction, toJS } from 'mobx';
import { useEffect } from 'react';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { RequestStore } from '@/app/rides/RequestStore';
import type { Request } from '@/domain/records/Request';
import { useEffectEvent } from '@/ui/state/useEffectEvent';

/**
 * Calls for each ride of which the app hears something new while a screen shows rides as it has once read
 * them. The agency may have moved one overnight, and the rider finds the screen as they left it.
 */
export function useOnRideChange(onChange: (ride: Request) => void): void {
  const report = useEffectEvent(onChange);
  useEffect(
    () =>
      reaction(
        () => [...RequestStore.requestMap.values()].map((ride) => toJS(ride)),
        (rides, before) => {
          for (const ride of rides) {
            if (!before.some((each) => isSameAnswer(each, ride))) report(ride);
          }
        },
      ),
    [],
  );
}

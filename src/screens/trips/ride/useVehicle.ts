import { useEffect, useState } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';
import { Poller } from '@/app/Poller';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { getVehicle } from '@/app/requests/rides';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { Vehicle } from '@/domain/records/Vehicle';

const RETRY_MS = 5000;

/** The vehicle to look out for. Without a connection it is asked for again until an answer comes. */
export function useVehicle(vehicleId: string | null | undefined): Vehicle | null {
  const [vehicle, setVehicle] = useState<Vehicle | null>(null);

  useEffect(() => {
    if (!vehicleId) return;
    const calls = new LatestRiderCall();
    const poller = new Poller(async () => {
      const isWanted = calls.begin();
      try {
        const found = await getVehicle(vehicleId);
        if (isWanted()) setVehicle(found);
      } catch (error) {
        if (isOutcomeUnknown(error)) return;
        handleSilently(error);
      }
      poller.stop();
    });
    poller.start(RETRY_MS, true);
    return () => {
      poller.stop();
      calls.cancel();
    };
  }, [vehicleId]);

  return vehicle?.id === vehicleId ? vehicle : null;
}

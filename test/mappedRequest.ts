import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { buildLineString } from '@/domain/geography/buildLineString';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';

/** A ride from 0 to 0.02 degrees of longitude, both ends 0.001 of latitude away from the rider's places. */
export const mappedRequest = (changes: Partial<Request> = {}): Request =>
  ({
    id: 'ride',
    status: RequestStatus.Accepted,
    estimateId: 'estimate',
    requestedPickupTs: Time.getNowTs(),
    scheduledPickupTs: Time.getNowTs(),
    estimatedPickupTime: { ts: Time.getNowTs() },
    requestedPickupLocation: buildPoint(0, 0.001),
    scheduledPickupLocation: buildPoint(0, 0),
    requestedDropoffLocation: buildPoint(0.02, 0.001),
    scheduledDropoffLocation: buildPoint(0.02, 0),
    scheduledPickupRadius: null,
    pickupWalkingDuration: 60,
    dropoffWalkingDuration: 90,
    pickupWalkingPolyline: buildLineString([[0, 0.001]]),
    dropoffWalkingPolyline: buildLineString([[0.02, 0.001]]),
    ...changes,
  }) as Request;

import { LegMode } from '@/domain/enumerations/LegMode';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { ZoneDirection } from '@/domain/enumerations/ZoneDirection';
import { buildPoint } from '@/domain/geography/buildPoint';
import { buildPolygon } from '@/domain/geography/buildPolygon';
import { PolylineUtils } from '@/domain/geography/PolylineUtils';
import type { Journey } from '@/domain/records/Journey';
import type { Request } from '@/domain/records/Request';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';

// Places in the stand-in's first city, on its streets.

const line = (encoded: string) => PolylineUtils.decodePolyline(encoded);

const toZone = (encoded: string) => ({
  area: buildPolygon([line(encoded).coordinates]),
  serviceId: 'service',
  direction: ZoneDirection.Any,
});

export const ZONES = new Map([
  [
    'west',
    toZone(
      'awrkHjpsnVCw_@Ls_@Zm_@d@k_@h@g_@h@c_@\\__@P__@@{^Oy^]y^cR|AcRhAgR`@eRIcRw@cRuAaR_B}QoAyQo@wQAqQj@mQlAiQ~AIx^Fv^Tz^b@x^h@|^h@~^b@`_@Td_@Fh_@Il_@Yp_@~PN|Pz@zPtAzP~AxPlA|Pj@|PC`Qo@bQoAfQ_BjQuApQu@rQK',
    ),
  ],
  [
    'east',
    toZone(
      '}qrkHhnhnVe@y^k@y^g@y^]{^M__@?a_@Pc_@^g_@}PN{P]yPeA{P{A}P{A}PeAaQ]cQPgQx@kQxAMx^[x^e@|^i@~^g@`_@_@d_@Qh_@Al_@vQ@xQn@|QnA`R~AbRtAbRv@dRHfRa@bRiAbR}A',
    ),
  ],
]);

export const STOPS = line(
  'awrkHjpsnV|DqaFsC}}EcRh`KtDg~EqEe_FsMdaKDk~EmAicFwLveKkEwcHuM`fKDabFmA_hFuLrkKoDwfFeQ~iKzCieFaEwiFcMbnKc@ciFc@ciFcMbnKcEuiFzCkeFgRphJsB}eFoLvjKsCigFvAgaFgO`eKoEubFpEe~EaTx`KkAy~EwLxaKoDw_F|Ba~E',
).coordinates.map((position, at) => ({
  id: `stop ${at}`,
  code: String(at),
  zoneId: 'west',
  name: null,
  description: null,
  location: buildPoint(...position),
}));

/** From the vehicle to the pickup, and from there to the drop-off. */
export const TO_PICKUP = line('m}tkHhxpnV??f@a_@^e_@Pi_@?m_@Oq_@]u_@aR]eReAeR{A');
export const TO_DROPOFF = line('ouvkH`pjnV??i@q`@c@s`@Wo`@Eo`@Hm`@eQq@');

const pickup = buildPoint(-123.10289, 49.27336);
const dropoff = buildPoint(-123.07582, 49.27676);
const origin = buildPoint(-123.1049, 49.2716);
const destination = buildPoint(-123.0741, 49.2781);

export const TRIP = {
  requestedPickupLocation: origin,
  scheduledPickupLocation: pickup,
  requestedDropoffLocation: destination,
  scheduledDropoffLocation: dropoff,
  scheduledPickupRadius: null,
  pickupWalkingDuration: 180,
  dropoffWalkingDuration: 120,
  pickupWalkingPolyline: { type: 'LineString' as const, coordinates: [origin.coordinates] },
  dropoffWalkingPolyline: { type: 'LineString' as const, coordinates: [destination.coordinates] },
};

export const REQUEST = { ...TRIP, id: 'ride', status: RequestStatus.Arriving } as Request;

export const AREA_TRIP = {
  ...TRIP,
  scheduledPickupRadius: 250,
  scheduledPickupTs: Time.getNowTs() + 12 * MINUTE,
};

export const JOURNEY = {
  id: 'journey',
  requestedStartLocation: buildPoint(-123.1368, 49.2626),
  requestedEndLocation: destination,
  legs: [
    { mode: LegMode.Walk, duration: 3, polyline: 'gptkHvcqnVyB_C}@}E', travelDistanceM: 200 },
    {
      mode: LegMode.Bus,
      pickupLocation: buildPoint(-123.13493, 49.26439),
      dropoffLocation: pickup,
      polyline: 'm}tkHhxpnV??f@a_@^e_@Pi_@?m_@Oq_@]u_@aR]eReAeR{A',
      routeColor: '8F2EDE',
      routeShortName: '9',
      initialStartTs: 0,
    },
    { ...TRIP, mode: LegMode.OnDemand, id: 'leg', requestedPickupLocation: pickup },
  ],
} as unknown as Journey;

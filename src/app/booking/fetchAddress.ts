import { reverseGeocode } from '@/app/requests/places';
import { st } from '@/app/texts/st';
import type { Point } from '@/domain/records/Geometry';

/** The address at a point, or a text that says that there is none. Fails when no answer comes. */
export async function fetchAddress(point: Point | null | undefined): Promise<string> {
  const [longitude, latitude] = point?.coordinates ?? [];
  const isKnown = longitude !== undefined && latitude !== undefined;
  const { address } = isKnown ? await reverseGeocode({ latitude, longitude }) : {};
  return address || st.request.addressUnknown();
}

import { decode, encode } from '@googlemaps/polyline-codec';
import type { LineString } from '@/domain/records/Geometry';
import { buildLineString } from './buildLineString';

/** Lines as encoded text, which puts the latitude first. */
export class PolylineUtils {
  static encodeLineString(line: LineString): string {
    return encode(
      line.coordinates.map(([longitude, latitude]) => [latitude, longitude]),
      DEFAULT_PRECISION,
    );
  }

  /** The precision counts decimal places. */
  static decodePolyline(encoded: string, precision = DEFAULT_PRECISION): LineString {
    return buildLineString(
      decode(encoded, precision).map(([latitude, longitude]) => [longitude, latitude]),
    );
  }
}

const DEFAULT_PRECISION = 5;

import findTimezone from '@photostructure/tz-lookup';
import { BadRequestError } from '@/domain/errors/BadRequestError';
import { buildPoint } from '@/domain/geography/buildPoint';
import type { Point, Polygon } from '@/domain/records/Geometry';

export class TimezoneLookup {
  static getTimezone({ coordinates: [longitude, latitude] }: Point): string {
    try {
      return findTimezone(latitude, longitude);
    } catch (error) {
      if (!(error instanceof Error && error.message.includes('invalid coordinates'))) throw error;
      throw new BadRequestError(
        () => `The provided coordinates (longitude ${longitude}, latitude ${latitude}) are invalid`,
      );
    }
  }

  /** The zone of the place where the outline begins. */
  static getTimeZoneForArea(area: Polygon): string {
    const start = area.coordinates[0]?.[0] ?? [NaN, NaN];
    return TimezoneLookup.getTimezone(buildPoint(start[0], start[1]));
  }
}

/*
 * Holds a length in metres and converts it from and to miles or kilometres, rounding only on the
 * way out.
 */
import { UnitsOfDistance } from './enumerations/UnitsOfDistance';

/** One distance, in whichever unit it is told. */
export class Distance {
  static readonly KM_TO_MILES = 0.621371192;
  /**
   * Static fields are set from top to bottom, so this must stay below the factor it inverts.
   */
  static readonly MILES_TO_KM = 1 / Distance.KM_TO_MILES;
  static readonly KM_TO_METERS = 1000;
  static readonly METERS_TO_KM = 1 / Distance.KM_TO_METERS;

  private constructor(readonly meters: number) {}

  static buildFromMeters(meters: number): Distance {
    return new Distance(meters);
  }

  static buildFromUnits(value: number, unit: UnitsOfDistance): Distance {
    // Any unit other than the mile is taken as kilometres.
    const kilometres = unit === UnitsOfDistance.Mile ? value * Distance.MILES_TO_KM : value;
    return new Distance(kilometres * Distance.KM_TO_METERS);
  }

  toRoundedDistance(unit: UnitsOfDistance, precision = 2): number {
    const kilometres = this.meters * Distance.METERS_TO_KM;
    const value = unit === UnitsOfDistance.Mile ? kilometres * Distance.KM_TO_MILES : kilometres;
    // 1.005 times 100 gives a little less than 100.5, which would be rounded down.
    const shifted = Number((value * 10 ** precision).toPrecision(12));
    // 1005 metres at precision 2 become 100.5, then 101, then 1.01.
    return Math.round(shifted) / 10 ** precision;
  }
}

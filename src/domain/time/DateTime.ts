import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';
import { PlatformClock } from './PlatformClock';

moment.now = PlatformClock.getNowMs;

/**
 * Date-times with the time-zone database: make, compare, convert and format them through this.
 * The zone data covers 2021 to 2031 and wants renewing every year.
 */
export const DateTime = moment;
export type DateTime = moment.Moment;

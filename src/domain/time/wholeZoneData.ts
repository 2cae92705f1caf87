import zoneData from 'moment-timezone/data/packed/latest.json';
import { DateTime } from './DateTime';

// The phone makes do with zone data of ten years. Other programs also tell older and later times.
DateTime.tz.load(zoneData);

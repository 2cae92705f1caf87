import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';
import 'moment/locale/ca';
import 'moment/locale/de';
import 'moment/locale/en-au';
import 'moment/locale/en-ca';
import 'moment/locale/en-gb';
import 'moment/locale/es';
import 'moment/locale/fr';
import 'moment/locale/fr-ca';
import 'moment/locale/is';
import 'moment/locale/ja';
import 'moment/locale/nb';
import 'moment/locale/nn';
import 'moment/locale/pt';
import 'moment/locale/pt-br';
import 'moment/locale/sv';

// Each import above makes its locale the global one.
moment.locale('en');

/**
 * Date-times with the time-zone database: make, compare, convert and format them through this.
 * The zone data covers 2021 to 2031 and wants renewing every year.
 */
export const DateTime = moment;
export type DateTime = moment.Moment;

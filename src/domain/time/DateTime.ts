import moment from 'moment-timezone/builds/moment-timezone-with-data-10-year-range';

// Not by `import`: the build leaves out a module from which nothing is taken.
require('moment/locale/ca');
require('moment/locale/de');
require('moment/locale/en-au');
require('moment/locale/en-ca');
require('moment/locale/en-gb');
require('moment/locale/es');
require('moment/locale/fr');
require('moment/locale/fr-ca');
require('moment/locale/is');
require('moment/locale/ja');
require('moment/locale/nb');
require('moment/locale/nn');
require('moment/locale/pt');
require('moment/locale/pt-br');
require('moment/locale/sv');

// Each of these makes its locale the global one.
moment.locale('en');

/**
 * Date-times with the time-zone database: make, compare, convert and format them through this.
 * The zone data covers 2021 to 2031 and wants renewing every year.
 */
export const DateTime = moment;
export type DateTime = moment.Moment;

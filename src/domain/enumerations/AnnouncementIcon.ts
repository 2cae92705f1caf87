/**
 * Icons an announcement can show. The values are camel case and not glyph names;
 * AnnouncementIconFontAwesomeMap supplies those and needs a row for each.
 */
export const AnnouncementIcon = {
  Snowflake: 'snowflake',
  Raindrops: 'raindrops',
  ExclamationTriangle: 'exclamationTriangle',
  ExclamationCircle: 'exclamationCircle',
  CarCrash: 'carCrash',
  Subway: 'subway',
  Bus: 'bus',
  Ship: 'ship',
  Taxi: 'taxi',
  Bicycle: 'bicycle',
  Trees: 'trees',
  Bullhorn: 'bullhorn',
  BadgePercent: 'badgePercent',
  Tag: 'tag',
  TrafficLight: 'trafficLight',
} as const;
export type AnnouncementIcon = (typeof AnnouncementIcon)[keyof typeof AnnouncementIcon];

/*
 * Translates announcement icons into the style and glyph name that Font Awesome uses. The
 * `satisfies` clause makes the compiler demand an entry for every icon, while `as const` keeps the
 * exact glyph names in the type. An icon added to the enumeration therefore needs a row here
 * before the code compiles.
 */
import { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';
import { FontAwesomeIconStyle } from '@/domain/enumerations/FontAwesomeIconStyle';

/**
 * Every row below draws with this one style.
 */
const { Solid } = FontAwesomeIconStyle;

/** Style and name of the glyph that draws each icon. */
export const AnnouncementIconFontAwesomeMap = {
  [AnnouncementIcon.Snowflake]: [Solid, 'snowflake'],
  [AnnouncementIcon.Raindrops]: [Solid, 'raindrops'],
  [AnnouncementIcon.ExclamationTriangle]: [Solid, 'exclamation-triangle'],
  [AnnouncementIcon.ExclamationCircle]: [Solid, 'exclamation-circle'],
  [AnnouncementIcon.CarCrash]: [Solid, 'car-crash'],
  [AnnouncementIcon.Subway]: [Solid, 'subway'],
  [AnnouncementIcon.Bus]: [Solid, 'bus'],
  [AnnouncementIcon.Ship]: [Solid, 'ship'],
  [AnnouncementIcon.Taxi]: [Solid, 'taxi'],
  [AnnouncementIcon.Bicycle]: [Solid, 'bicycle'],
  [AnnouncementIcon.Trees]: [Solid, 'trees'],
  [AnnouncementIcon.Bullhorn]: [Solid, 'bullhorn'],
  [AnnouncementIcon.BadgePercent]: [Solid, 'badge-percent'],
  [AnnouncementIcon.Tag]: [Solid, 'tag'],
  [AnnouncementIcon.TrafficLight]: [Solid, 'traffic-light'],
} as const satisfies Record<AnnouncementIcon, readonly [FontAwesomeIconStyle, string]>;

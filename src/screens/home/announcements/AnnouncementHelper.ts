import { AnnouncementIconFontAwesomeMap } from '@/domain/constants/AnnouncementIconFontAwesomeMap';
import { AnnouncementIcon } from '@/domain/enumerations/AnnouncementIcon';

type AnnouncementGlyph = [...(typeof AnnouncementIconFontAwesomeMap)[AnnouncementIcon]];

export class AnnouncementHelper {
  /** Style and name of the glyph. The platform may know icons that this build doesn't. */
  static getAnnouncementIcon(icon: AnnouncementIcon): AnnouncementGlyph {
    const known: Partial<typeof AnnouncementIconFontAwesomeMap> = AnnouncementIconFontAwesomeMap;
    const [style, name] = known[icon] ?? AnnouncementIconFontAwesomeMap[AnnouncementIcon.Bullhorn];
    return [style, name];
  }
}

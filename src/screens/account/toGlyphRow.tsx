import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import type { SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { colors } from '@/ui/theme/colors';

/** A row that leads somewhere, with a glyph before its title. */
export const toGlyphRow = (
  id: string,
  title: string,
  icon: GlyphName,
  subTitle?: string,
): SettingsListRow => ({
  id,
  title,
  subTitle,
  type: SettingsListItemType.List,
  iconComponent: <FontAwesomeIconWrapper icon={icon} size={16} color={colors.textDark} />,
});

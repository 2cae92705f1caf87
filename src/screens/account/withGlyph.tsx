import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { colors } from '@/ui/theme/colors';

/** A row that leads somewhere, with a glyph before its title. */
export const withGlyph = (title: string, icon: GlyphName) => ({
  title,
  type: SettingsListItemType.List,
  iconComponent: <FontAwesomeIconWrapper icon={icon} size={16} color={colors.textDark} />,
});

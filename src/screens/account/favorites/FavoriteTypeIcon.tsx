import type { GlyphName } from '@/ui/icons/GlyphName';
import { IconCircle } from '@/ui/lists/IconCircle';
import { colors } from '@/ui/theme/colors';

export const FavoriteTypeIcon = ({ icon, active }: { icon: GlyphName; active: boolean }) => (
  <IconCircle
    icon={icon}
    size={45}
    color={active ? colors.white : colors.textDark}
    backgroundColor={active ? colors.selectedBlue : colors.white}
  />
);

import { colors } from '@/ui/theme/colors';

/** What a card over the map casts below it, or above it where it stands on the screen's lower edge. */
export const cardShadow = (side: 'below' | 'above') => ({
  shadowColor: colors.darkShadowColor,
  shadowOffset: { width: 0, height: side === 'below' ? 2 : -2 },
  shadowRadius: 3,
  shadowOpacity: 1,
  elevation: 3,
});

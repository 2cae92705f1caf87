import { colors } from '@/ui/theme/colors';

/** The soft shadow all around a button that floats over the map. */
export const floatingShadow = {
  shadowColor: colors.black,
  shadowOffset: { width: 0, height: 0 },
  shadowOpacity: 0.2,
  shadowRadius: 8,
  elevation: 4,
};

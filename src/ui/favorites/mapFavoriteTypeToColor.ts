import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { WebColors } from '@/ui/theme/WebColors';

/** Home and work stand out among the rider's places. */
export const mapFavoriteTypeToColor = (type?: FavoriteLocationType | null): string => {
  if (type === FavoriteLocationType.Home) return WebColors.interactivePrimary;
  if (type === FavoriteLocationType.Work) return WebColors.accentPurplePrimary;
  return WebColors.accentCoolGrayPrimary;
};

import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { IListItemIcon } from '@/ui/lists/IListItemIcon';

export const favoriteTypeToIconMap: Readonly<Record<FavoriteLocationType, IListItemIcon>> = {
  [FavoriteLocationType.Home]: IListItemIcon.Home,
  [FavoriteLocationType.Work]: IListItemIcon.BriefCase,
  [FavoriteLocationType.Other]: IListItemIcon.Star,
  [FavoriteLocationType.Heart]: IListItemIcon.Heart,
  [FavoriteLocationType.Community]: IListItemIcon.PrayingHands,
  [FavoriteLocationType.Subway]: IListItemIcon.Subway,
  [FavoriteLocationType.School]: IListItemIcon.School,
  [FavoriteLocationType.Child]: IListItemIcon.Child,
  [FavoriteLocationType.Restaurant]: IListItemIcon.Utensils,
  [FavoriteLocationType.Gym]: IListItemIcon.Dumbbell,
};

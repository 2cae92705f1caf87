import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';

/** The platform may keep a favourite of which only the name is known: no trip leads there. */
export const hasPlace = ({ location }: Partial<FavoriteLocation>): boolean => !!location;

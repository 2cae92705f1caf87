import { RiderType } from '@/domain/enumerations/RiderType';

/** Who rides while nobody is named. */
export const ONE_ADULT = [{ type: RiderType.Adult, count: 1 }];

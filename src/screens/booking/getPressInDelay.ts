import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';

/** After how many milliseconds a ride option dims under the finger: a scroll begins with a touch, too. */
export const getPressInDelay = (): number => (OS === OsType.Android ? 0.85 : 35);

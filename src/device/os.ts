import { Platform } from 'react-native';
import type { OsType } from '@/domain/enumerations/OsType';

/** The one answer to "which platform is this?". */
export const OS = Platform.OS as OsType;

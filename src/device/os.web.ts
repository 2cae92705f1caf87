import { OsType } from '@/domain/enumerations/OsType';

/** The browser run is the Android app with other facilities underneath. */
export const OS: OsType = OsType.Android;

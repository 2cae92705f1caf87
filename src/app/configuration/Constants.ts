import { RiderConstants } from './RiderConstants';

/** The build's settings, fixed when the program loads. */
export const Constants = new RiderConstants().getConstants;

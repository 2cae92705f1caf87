import type { Vehicle } from '@/domain/records/Vehicle';

/** "Blue Tallberg City 8" */
export const describeVehicle = ({ color, make, model }: Vehicle): string =>
  [color, make, model].filter(Boolean).join(' ');

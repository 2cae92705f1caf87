import type { Vehicle } from '@/domain/records/Vehicle';
import { describeVehicle } from '../ride/describeVehicle';

/** "Blue Tallberg City 8 • HKL 204". The plate, by which riders find the vehicle, stays on one line. */
export const describeVehicleAndPlate = (vehicle: Vehicle): string =>
  [describeVehicle(vehicle), vehicle.licensePlate?.replaceAll(' ', '\u00a0')]
    .filter(Boolean)
    .join(' • ');

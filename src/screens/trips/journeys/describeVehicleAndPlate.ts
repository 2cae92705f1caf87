import type { Vehicle } from '@/domain/records/Vehicle';
import { describeVehicle } from '../ride/describeVehicle';

/** "Blue Tallberg City 8 • HKL 204" */
export const describeVehicleAndPlate = (vehicle: Vehicle): string =>
  [describeVehicle(vehicle), vehicle.licensePlate].filter(Boolean).join(' • ');

/**
 * Names the socket room for vehicle locations, currently the sole entry.
 */
export const AdminSocketRoomName = {
  VehicleLocations: 'vehicleLocations',
} as const;
export type AdminSocketRoomName = (typeof AdminSocketRoomName)[keyof typeof AdminSocketRoomName];

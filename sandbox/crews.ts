import type { RequestDriver } from '@/domain/records/Request';
import type { Vehicle } from '@/domain/records/Vehicle';
import { fixedId } from './frame/ids';
import type { Owner } from './frame/Records';
import type { World } from './frame/World';

/** The first comes to every ride, the second when the first breaks down. */
export function crewOf(
  world: World,
  { organizationId }: Owner,
  index: number,
): { vehicle: Vehicle; driver: RequestDriver } {
  const isFirst = index === 0;
  return {
    vehicle: {
      id: fixedId(`vehicle ${index} of ${organizationId}`),
      color: isFirst ? 'Blue' : 'White',
      make: isFirst ? 'Tallberg' : 'Norrvik',
      model: isFirst ? 'City 8' : 'Van',
      licensePlate: isFirst ? 'HT 4071' : 'HT 2208',
    },
    driver: {
      id: fixedId(`driver ${index} of ${organizationId}`),
      firstName: isFirst ? 'Amara' : 'Jonas',
      lastName: isFirst ? 'Okafor' : 'Hagen',
      photoUrl: `${world.origins.regional}/media/driver${isFirst ? '' : '-2'}.svg`,
    },
  };
}

import type { Fleet } from '@/domain/records/Fleet';
import type { UserFleetAgreement } from '@/domain/records/UserFleetAgreement';
import { cities, type City } from '../cities';
import { flag, object, text } from '../frame/checks';
import { fail } from '../frame/Failure';
import { fixedId } from '../frame/ids';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';
import type { World } from '../frame/World';

const userFleetAgreements = defineRecords<UserFleetAgreement>({
  name: 'userFleetAgreements',
  word: 'agreement',
  belongsTo: 'rider',
});

/** The companies that drive for a service, the first of which asks riders to agree to its terms. */
export const fleetsOf = (world: World, city: City): Fleet[] => [
  {
    id: fixedId(`fleet of ${city.organizationId}`),
    name: 'Greenline Taxi',
    logoUrl: `${world.origins.regional}/media/taxi.svg`,
    termsUrl: 'https://greenline.example/terms',
    supportUrl: 'https://greenline.example/help',
    agreementRequired: true,
  },
];

export const fleetsFamily: Family = {
  records: [userFleetAgreements],
  routes: [
    route('GET userFleetAgreements', (call) => call.page(call.records(userFleetAgreements).all())),
    route('POST userFleetAgreements', (call) => {
      const { fleetId, agreed } = call.body(object({ fleetId: text, agreed: flag }));
      const fleet = cities
        .filter(({ organizationId }) => organizationId === call.organizationId)
        .flatMap((city) => fleetsOf(call.world, city))
        .find(({ id }) => id === fleetId);
      if (!fleet) return fail('NotFoundError', 'This fleet can’t be found.');

      const { id, name, logoUrl, termsUrl } = fleet;
      const agreement = {
        agreed,
        lastAskedTs: call.world.clock.now,
        fleetStub: { id, name, logoUrl, termsUrl },
      };
      const own = call.records(userFleetAgreements);
      const known = own.all().find(({ fleetStub }) => fleetStub.id === fleetId);
      return known ? own.change(known.id, agreement) : own.add(agreement);
    }),
  ],
};

/*
 * Seeds one tip policy for each city and serves it by id. The id is built from the city's
 * organisation id, so it can be worked out again without a search, and the route looks it up among
 * the records that the caller may see.
 */
import { TipPolicyType } from '@/domain/enumerations/TipPolicyType';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { cities, type City } from '../cities';
import { fixedId } from '../frame/ids';
import { defineRecords } from '../frame/Records';
import { route, type Family } from '../frame/route';

const tipPolicies = defineRecords<TipPolicy>({
  name: 'tipPolicies',
  word: 'tip policy',
  belongsTo: 'organization',
});

export const tipPolicyId = (city: City) => fixedId(`tip policy of ${city.organizationId}`);

/** Each organisation suggests tips in another way. */
const types = {
  cad: TipPolicyType.PercentageThreshold,
  nok: TipPolicyType.FixedOnly,
  jpy: TipPolicyType.PercentageOnly,
};

export const tipsFamily: Family = {
  records: [tipPolicies],
  routes: [route('GET tipPolicies/{id}', (call) => call.record(tipPolicies, call.params.id))],
  seed(world) {
    for (const city of cities) {
      // Sets the scale of the amounts. For nok the suggestions are 1000, 2000 and 5000 with a
      // threshold of 10000; otherwise they are 100, 200, 500 and 1000.
      const unit = city.currency === 'nok' ? 1000 : 100;
      tipPolicies(world)
        .of(city)
        .add({
          id: tipPolicyId(city),
          type: types[city.currency],
          smallestTipAmountSuggestion: unit,
          mediumTipAmountSuggestion: 2 * unit,
          largestTipAmountSuggestion: 5 * unit,
          smallestTipPercentageSuggestion: 10,
          mediumTipPercentageSuggestion: 15,
          largestTipPercentageSuggestion: 20,
          switchToPercentageThreshold: 10 * unit,
        });
    }
  },
};

import { Phone } from './Phone';

type Settings = Parameters<typeof Phone.start>[0] & {
  seed?: string;
  /** Kinds of records that the seed has and these tests don't want. */
  without?: string[];
};

/** The phone of a test file. Each test finds the platform as it was seeded, and no app open. */
export function takePhone({ seed = 'empty', without = [], ...platform }: Settings = {}): Phone {
  const phone = new Phone();
  beforeAll(() => phone.turnOn(platform));
  afterAll(() => phone.close());
  beforeEach(async () => {
    await phone.control('POST', 'reset', { seed });
    for (const kind of without) await phone.removeAll(kind);
  });
  afterEach(() => phone.closeApps());
  return phone;
}

import { RandomClass } from './Random';

const draw = (random: RandomClass) => [
  random.floatBetween(-1, 1),
  random.intBetween(0, 1000),
  random.bool(0.5),
  random.string(12),
  random.color(),
  random.pick([1, 2, 3, 4, 5, 6], 3),
  random.shuffle([1, 2, 3, 4, 5, 6]),
];

test('a seed gives the same values again, another seed others', () => {
  const first = draw(new RandomClass('a'));
  const random = new RandomClass('b');
  expect(draw(random)).not.toEqual(first);
  random.setSeed('a');
  expect(draw(random)).toEqual(first);
  expect(draw(new RandomClass())).toEqual(draw(new RandomClass('123456789')));
});

test('texts and subsets leave the sequence of the numbers alone', () => {
  const [one, other] = [new RandomClass(7), new RandomClass(7)];
  one.string(5);
  one.pick([1, 2, 3], 2);
  expect(one.floatBetween(0, 1)).toBe(other.floatBetween(0, 1));
});

test('draws are even, and whole numbers reach both bounds', () => {
  const random = new RandomClass('even');
  const counts = [0, 0, 0, 0];
  for (let i = 0; i < 40_000; i += 1) counts[random.intBetween(0, 3)]! += 1;
  for (const count of counts) expect(Math.abs(count - 10_000)).toBeLessThan(500);
});

test('the ends of each range', () => {
  const random = new RandomClass();
  expect(random.floatBetween(3, 3)).toBe(3);
  expect(random.intBetween(4, 4)).toBe(4);
  expect(random.intBetween(0.5, 1.5)).toBe(1);
  expect(random.chooseValue(['a'])).toBe('a');
  expect(random.pick([1, 2, 3], 3).sort()).toEqual([1, 2, 3]);
  expect(random.pick([1, 2, 3], -1)).toEqual([]);
  expect(random.shuffle([1, 2])).toEqual([2, 1]);
  for (let i = 0; i < 100; i += 1) expect([random.bool(0), random.bool(1)]).toEqual([false, true]);
});

test.each<[(random: RandomClass) => unknown, string]>([
  [(random) => random.intBetween(5, 1), 'Min (5) should not be greater than max (1)'],
  [(random) => random.bool(1.5), 'Value provided (1.5) is not a valid probability'],
  [(random) => random.chooseValue([]), 'Cannot choose value from empty array'],
  [(random) => random.pick([1, 2, 3], 4), 'Quantity must be less than array length'],
])('%s fails and draws nothing', (call, message) => {
  const random = new RandomClass();
  expect(() => call(random)).toThrow(message);
  expect(draw(random)).toEqual(draw(new RandomClass()));
});

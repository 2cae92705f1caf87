import { greetingTypeBasedOnTime } from './greetingTypeBasedOnTime';

test.each([
  [2, 'Good evening Mia'],
  [3, 'Good morning Mia'],
  [11, 'Good morning Mia'],
  [12, 'Good afternoon Mia'],
  [16, 'Good afternoon Mia'],
  [17, 'Good evening Mia'],
])('at %i: %s', (hour, greeting) => {
  expect(greetingTypeBasedOnTime({ hour, firstName: 'Mia' })).toBe(greeting);
});

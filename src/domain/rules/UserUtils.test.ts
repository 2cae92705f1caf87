import { UserUtils } from './UserUtils';

test.each([
  [{ firstName: 'Ana', lastName: 'Ruiz', email: 'ana@mail.example' }, 'Ana Ruiz'],
  [{ firstName: 'Ana', lastName: '' }, 'Ana'],
  [{ firstName: '', lastName: 'Ruiz', email: 'ana@mail.example' }, 'ana@mail.example'],
  [{ lastName: 'Ruiz', email: null, phoneNumber: '+16045550100' }, '+16045550100'],
  [{}, undefined],
])('%j is shown as %s', (user, name) => {
  expect(UserUtils.getUserName(user)).toBe(name);
});

import { OrganizationEventSchema } from './eventSchemas';

const event = {
  objectId: 'b1f0',
  type: 'riderCreated',
  organizationId: 'c2d3',
  occurredAt: 1767222000,
  publishedAt: 1767222001,
};

test.each([
  [undefined, true],
  [null, true],
  [{ type: 'engine' }, true],
  [{ type: 'rider', userId: 'a1', source: 'ivrInterface', city: 'kept' }, true],
  [{ type: 'rider', userId: 'a1', source: 'driverInterface' }, false],
  [{ type: 'rider' }, false],
  [{ type: 'flow', userId: 'a1' }, false],
  [{ userId: 'a1' }, false],
])('an event of the author %j is valid: %s', (author, valid) => {
  expect(OrganizationEventSchema.isValidSync({ ...event, author })).toBe(valid);
});

test('a number written as a text is refused', () => {
  expect(OrganizationEventSchema.isValidSync({ ...event, occurredAt: '1767222000' })).toBe(false);
});

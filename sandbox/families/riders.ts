/*
 * Keeps the riders of each world and lets a signed-in rider read, change and remove their own
 * record. The record routes go by the rider id of the call and take no id from the request.
 * Seeding adds one rider to each city's organisation under a fixed id, which other families work
 * out again from the organisation alone instead of searching. emptyRider is the common base for
 * seeded riders and for those made at sign-in.
 */
import { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import { Language } from '@/domain/enumerations/Language';
import { NotificationDeliveryMethod } from '@/domain/enumerations/NotificationDeliveryMethod';
import { RiderType } from '@/domain/enumerations/RiderType';
import type { Rider } from '@/domain/records/Rider';
import { cities, type City } from '../cities';
import { list, mapping, nullable, object, oneOf, optional, text, whole } from '../frame/checks';
import { fail } from '../frame/Failure';
import { fixedId } from '../frame/ids';
import { defineRecords, type Fresh } from '../frame/Records';
import { route, type Family } from '../frame/route';

/** The number signs in to each organisation, where it belongs to a rider of its own. */
export const seededPhoneNumber = '+16045550143';
export const seededRiderId = (organizationId: string) => fixedId(`rider of ${organizationId}`);

/**
 * Owner for seeded records that belong to a rider; its riderId is the id that seed gives the rider
 * of the same city.
 */
export const seededOwner = ({ organizationId }: City) => ({
  organizationId,
  riderId: seededRiderId(organizationId),
});

export const riders = defineRecords<Rider>({
  name: 'riders',
  word: 'rider',
  belongsTo: 'rider',
});

/**
 * Spread it first and the known fields after it: in the other order its nulls would wipe them out.
 */
export const emptyRider: Fresh<Rider> = {
  firstName: null,
  lastName: null,
  email: null,
  phoneNumber: null,
  photoUrl: null,
  externalNumericId: null,
  channelPreference: null,
  languagePreference: null,
  defaultPaymentMethodId: null,
  defaultNotes: null,
  defaultRequestMetadata: null,
  metadata: null,
};

export const countOf = <T extends string>(table: Record<string, T>) =>
  object({ type: oneOf(table), count: whole });

/**
 * Every field may be left out. Null is accepted just where nullable stands, so the two default
 * lists are cleared with an empty list, not with null.
 */
const riderChange = object({
  phoneNumber: optional(nullable(text)),
  firstName: optional(nullable(text)),
  lastName: optional(nullable(text)),
  email: optional(nullable(text)),
  photoUrl: optional(nullable(text)),
  channelPreference: optional(nullable(oneOf(NotificationDeliveryMethod))),
  languagePreference: optional(nullable(oneOf(Language))),
  defaultPaymentMethodId: optional(nullable(text)),
  defaultRiders: optional(list(countOf(RiderType))),
  defaultAccessibilityFeatures: optional(list(countOf(AccessibilityFeature))),
  defaultNotes: optional(nullable(text)),
  defaultRequestMetadata: optional(nullable(mapping)),
  metadata: optional(nullable(mapping)),
});

export const ridersFamily: Family = {
  records: [riders],
  routes: [
    route('GET users/me/rider', (call) => call.record(riders, call.riderId)),
    route('PATCH users/me/rider', (call) => {
      const rider = call.record(riders, call.riderId);
      const change = call.body(riderChange);
      // The trip preferences send the whole record back, with the number as it is.
      if (change.phoneNumber !== undefined && change.phoneNumber !== rider.phoneNumber) {
        return fail('ValidationError', 'Change your phone number by a verification code.');
      }
      // The last two keys override the spread. Metadata is merged by its top-level keys: a 1 and b
      // 2, changed by b 3, becomes a 1 and b 3. Null or no metadata keeps the old one, so a key
      // can't be removed by leaving it out.
      return call.records(riders).change(call.riderId, {
        ...change,
        externalNumericId: rider.externalNumericId,
        metadata: change.metadata ? { ...rider.metadata, ...change.metadata } : rider.metadata,
      });
    }),
    route('DELETE users/me/rider', (call) => call.records(riders).remove(call.riderId)),
    route('GET users/me/permissions', () => ({ permissions: ['rider'] })),
  ],
  seed(world) {
    for (const { organizationId, language, currency } of cities) {
      const id = seededRiderId(organizationId);
      riders(world)
        .of({ organizationId, riderId: id })
        .add({
          ...emptyRider,
          id,
          firstName: 'Robin',
          lastName: 'Lindqvist',
          email: 'robin@riders.example',
          phoneNumber: seededPhoneNumber,
          externalNumericId: currency === 'cad' ? 20417 : null,
          languagePreference: language,
        });
    }
  },
};

/*
 * Signs riders in by phone code or by a test name and password, and checks the tokens of later
 * calls. Asking for a code stores it under the number; verifying uses it up, finds or makes the
 * rider and opens a session. A change of number takes the same two steps, with the wanted number
 * kept in between. Codes, recent requests, wanted numbers and renewed tokens are state of one
 * world, and time is read from its clock.
 */
import { randomInt } from 'node:crypto';
import { VerificationMethod } from '@/domain/enumerations/VerificationMethod';
import { filledText, number, object, oneOf, optional, text, withDefault } from '../frame/checks';
import { fail, Failure } from '../frame/Failure';
import { newId } from '../frame/ids';
import { perWorld } from '../frame/perWorld';
import { openRoute, route, type Family } from '../frame/route';
import { defineScenario } from '../frame/scenario';
import { readToken, refuseToken, writeToken, type Session } from '../frame/tokens';
import type { World } from '../frame/World';
import { cityOf } from './organizations';
import { emptyRider, riders, seededRiderId } from './riders';

/**
 * In seconds: a code sent at 1000 works up to 1599 and is gone at 1600.
 */
const codeLifetime = 600;
const codesAMinute = 5;

type PhoneCode = { code: string; ts: number };

const state = perWorld(() => ({
  codes: new Map<string, PhoneCode>(),
  /** When codes were asked for, by number. */
  tries: new Map<string, number[]>(),
  /** The number to which a signed-in rider wants to change. */
  wantedNumbers: new Map<string, string>(),
  /** Tokens written since their predecessors were withdrawn. */
  renewed: new Set<string>(),
}));

/**
 * Once after seconds have passed since it was turned on, the older tokens of one rider are
 * refused, or those of all riders when riderId is left out. Clearing renewed makes tokens written
 * during an earlier run count as old again.
 */
const expiredToken = defineScenario(
  'expiredToken',
  { riderId: optional(text), after: withDefault(number, 0) },
  { onTurnOn: (world) => state(world).renewed.clear() },
);
const newRider = defineScenario('newRider', {});

/**
 * A check like text that also wants a plus sign and 6 to 15 digits; spaces and dashes are refused,
 * not removed.
 */
const phoneNumber: typeof text = (value, name) => {
  const digits = text(value, name);
  if (/^\+\d{6,15}$/.test(digits)) return digits;
  throw new Failure('ValidationError', 'Please enter the phone number with its country code.');
};

export const signInFamily: Family = {
  scenarios: [expiredToken, newRider],
  routes: [
    openRoute('POST auth/rider/phone/request', (call) => {
      const { world, received } = call;
      const wish = call.body(
        object({
          phoneNumber,
          organizationId: text,
          verificationMethod: optional(oneOf(VerificationMethod)),
        }),
      );
      cityOf(wish.organizationId);
      // A resend needs no proof: it names a verificationMethod, and the number still has a valid
      // code. A proof of refuse is turned down even then.
      const isResend = !!wish.verificationMethod && !!validCode(world, wish.phoneNumber);
      const proof = received.headers['x-yarvo-recaptcha-token'];
      if (proof === 'refuse' || (!proof && !isResend)) {
        fail('BadRequestError', 'Please confirm that you are not a robot.');
      }
      sendCode(world, wish.phoneNumber);
    }),
    openRoute('POST auth/rider/phone/verify', (call) => {
      const { world } = call;
      const given = call.body(object({ phoneNumber, code: text, organizationId: text }));
      cityOf(given.organizationId);
      useCode(world, given.phoneNumber, given.code);
      return signIn(world, given.organizationId, given.phoneNumber);
    }),
    openRoute('POST auth/rider/test/login', (call) => {
      const { world } = call;
      const given = call.body(object({ username: text, password: text, organizationId: text }));
      const { name, password } = world.options.reviewer ?? {
        name: 'reviewer',
        password: 'letmein',
      };
      if (given.username !== name || given.password !== password) {
        fail('BadRequestError', 'The name or the password is wrong.');
      }
      return openSession(world, given.organizationId, seededRiderId(given.organizationId));
    }),
    route('POST users/me/phone/request', (call) => {
      const wish = call.body(
        object({ phoneNumber, verificationMethod: optional(oneOf(VerificationMethod)) }),
      );
      const owner = findRider(call.world, call.organizationId, wish.phoneNumber);
      if (owner && owner.id !== call.riderId) {
        fail('ConflictError', 'This phone number belongs to another account.');
      }
      // Sent before the wish is stored, so reaching the rate limit leaves an earlier wanted number
      // in place.
      sendCode(call.world, wish.phoneNumber);
      state(call.world).wantedNumbers.set(call.riderId, wish.phoneNumber);
    }),
    route('POST users/me/phone/verify', (call) => {
      const { code } = call.body(object({ code: filledText }));
      const wanted = state(call.world).wantedNumbers.get(call.riderId);
      if (!wanted) return fail('BadRequestError', 'Please ask for a code first.');
      // A wrong code stops here, with the wanted number kept for another try.
      useCode(call.world, wanted, code);
      call.records(riders).change(call.riderId, { phoneNumber: wanted });
      state(call.world).wantedNumbers.delete(call.riderId);
    }),
  ],
};

/** Whose token it is, refused when it is none or no longer good. */
export function authenticate(world: World, authorization: string | undefined): Session {
  const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1];
  if (!token) return fail('UnauthorizedError', 'Please sign in.');

  const session = readToken(world, token);
  const owner = { organizationId: session.organizationId, riderId: session.userId };
  // A rider can be removed while a token of theirs is still about, so the record is looked up at
  // each check.
  if (!riders(world).of(owner).find(session.userId)) refuseToken();
  if (isWithdrawn(world, session.userId) && !state(world).renewed.has(session.jti)) refuseToken();
  return session;
}

/**
 * With since 1000 and after 30, tokens are withdrawn from 1030 on. authenticate still lets through
 * those in renewed, which openSession fills only while this returns true; a token written at 1010
 * is therefore refused too.
 */
function isWithdrawn(world: World, riderId: string): boolean {
  const expired = expiredToken(world);
  if (!expired || (expired.riderId ?? riderId) !== riderId) return false;
  return world.clock.now >= expired.since + expired.after;
}

export function openSession(
  world: World,
  organizationId: string,
  userId: string,
  expires?: number,
): { userId: string; token: string } {
  riders(world).of({ organizationId, riderId: userId }).get(userId);
  const jti = newId();
  if (isWithdrawn(world, userId)) state(world).renewed.add(jti);
  return { userId, token: writeToken(world, { userId, organizationId, expires, jti }) };
}

/** Phone codes that have not been used, by number. */
export const openCodes = (world: World): Record<string, string> =>
  Object.fromEntries(
    [...state(world).codes.keys()].flatMap((number) => {
      const code = validCode(world, number);
      return code ? [[number, code]] : [];
    }),
  );

/** A number that is not known yet signs up a new rider, who is then asked for a name. */
function signIn(world: World, organizationId: string, number: string) {
  // The scenario serves one sign-in: it hides the known rider and is turned off at once, so the
  // next sign-in finds the rider made here.
  const known = newRider(world) ? undefined : findRider(world, organizationId, number);
  newRider.turnOff(world);
  const id = known?.id ?? newId();
  if (!known) {
    const all = riders(world).of({ organizationId, riderId: id });
    all.add({ ...emptyRider, id, phoneNumber: number });
  }
  return openSession(world, organizationId, id);
}

/** The latest of a number: a scenario may have made a new rider for it. */
const findRider = (world: World, organizationId: string, number: string) =>
  riders(world)
    .all()
    .filter((rider) => riders(world).ownerOf(rider.id).organizationId === organizationId)
    .findLast((rider) => rider.phoneNumber === number);

function sendCode(world: World, number: string): void {
  const { tries, codes } = state(world);
  const { now } = world.clock;
  // The window slides: a request at 100 counts until 159. Five within it pass; the sixth is
  // refused and not recorded, so trying on doesn't lengthen the wait.
  const recent = (tries.get(number) ?? []).filter((ts) => ts > now - 60);
  if (recent.length >= codesAMinute) {
    fail('RateLimitError', 'You have asked for too many codes. Please wait a minute.');
  }
  tries.set(number, [...recent, now]);

  // A code that still holds is sent again rather than replaced, so an earlier message stays
  // usable, and its lifetime starts anew. randomInt leaves out its upper bound, which gives six
  // digits from 100000 to 999999.
  const code = validCode(world, number) ?? String(randomInt(100_000, 1_000_000));
  codes.set(number, { code, ts: now });
  world.options.log?.(`The code for ${number} is ${code}.`);
}

function useCode(world: World, number: string, code: string): void {
  // The world's options.code is accepted as well, even when the number has no code of its own. If
  // neither exists nothing matches, as the given code is a string.
  const isRight = code === validCode(world, number) || code === world.options.code;
  if (!isRight) fail('BadRequestError', 'This code is wrong or no longer valid.');
  state(world).codes.delete(number);
}

function validCode(world: World, number: string): string | undefined {
  const sent = state(world).codes.get(number);
  return sent && sent.ts + codeLifetime > world.clock.now ? sent.code : undefined;
}

/*
 * Writes and reads the signed tokens that carry a rider's session. Writing signs the encoded
 * header and payload; reading signs the received text again and compares, and it parses the
 * payload just when the two signatures agree.
 */
import { createHmac, timingSafeEqual } from 'node:crypto';
import { Failure } from './Failure';
import type { World } from './World';

export type Session = {
  userId: string;
  organizationId: string;
  /** Unix seconds; missing: never. */
  expires?: number;
  /** Tells tokens of one rider apart. */
  jti: string;
};

const encode = (value: object) => Buffer.from(JSON.stringify(value)).toString('base64url');

const sign = (world: World, text: string) =>
  createHmac('sha256', world.options.tokenSecret ?? 'the sandbox signs with this')
    .update(text)
    .digest('base64url');

/** A JSON Web Token. */
export function writeToken(world: World, session: Session): string {
  const text = `${encode({ alg: 'HS256', typ: 'JWT' })}.${encode(session)}`;
  return `${text}.${sign(world, text)}`;
}

export function readToken(world: World, token: string): Session {
  const [head = '', payload = '', signature = ''] = token.split('.');
  const expected = Buffer.from(sign(world, `${head}.${payload}`));
  const given = Buffer.from(signature);
  // `timingSafeEqual` throws on buffers of different length, so the lengths are compared first and
  // a short signature gets the same refusal as a wrong one.
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) refuseToken();

  const session: Session = JSON.parse(Buffer.from(payload, 'base64url').toString());
  // A token is over at the very second it names, measured by the world's clock.
  if (session.expires !== undefined && session.expires <= world.clock.now) refuseToken();
  return session;
}

export const refuseToken = (): never => {
  throw new Failure('InvalidTokenError', 'You have been signed out. Please sign in again.');
};

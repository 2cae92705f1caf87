/*
 * Gives a named failure its HTTP status and the body to answer with. Most code throws through
 * fail, which accepts only names from the status table, while the constructor takes any name and
 * an optional status of its own.
 */
import type { ErrorName } from '@/domain/errors/ErrorName';

const statuses = {
  BadRequestError: 400,
  ValidationError: 400,
  RequestNotInServiceHoursError: 400,
  InsufficientChargeError: 400,
  PaymentMethodError: 400,
  UnauthorizedError: 401,
  InvalidTokenError: 401,
  ForbiddenError: 403,
  UserBannedError: 403,
  NotFoundError: 404,
  ConflictError: 409,
  RateLimitError: 429,
  InternalServerError: 500,
  NotImplementedError: 501,
  TemporarilyUnavailableError: 503,
  GatewayTimeoutError: 504,
} as const satisfies Partial<Record<ErrorName, number>>;

type FailureName = keyof typeof statuses;

/** What a call answers when it can't do as asked. The app shows the message to riders as it stands. */
export class Failure extends Error {
  readonly status: number;

  constructor(
    readonly failureName: string,
    message: string,
    readonly metadata?: Record<string, unknown>,
    status?: number,
  ) {
    super(message);
    // A given status wins over the table, and an unknown name without one becomes 500.
    this.status = status ?? (isFailureName(failureName) ? statuses[failureName] : 500);
  }

  /** The failure usual for a status, for faults made on purpose. */
  static ofStatus(status: number, message = 'Something went wrong. Please try again.') {
    // The first name in table order wins, so 400 gives BadRequestError. A status outside the table
    // is kept under a general name: 418 becomes BadRequestError, 502 InternalServerError.
    const name = Object.keys(statuses).find(
      (each) => isFailureName(each) && statuses[each] === status,
    );
    const fallback = status < 500 ? 'BadRequestError' : 'InternalServerError';
    return new Failure(name ?? fallback, message, undefined, status);
  }

  get body() {
    return { name: this.failureName, message: this.message, metadata: this.metadata };
  }
}

/**
 * It never returns, so it can stand in place of a value, for instance after ??.
 */
export const fail = (
  name: FailureName,
  message: string,
  metadata?: Record<string, unknown>,
): never => {
  throw new Failure(name, message, metadata);
};

const isFailureName = (name: string): name is FailureName => name in statuses;

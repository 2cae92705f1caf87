import { ApiError } from './ApiError';
import type { MessageInput } from './LocalizableError';
import { type ErrorMetadata, MetadataError } from './MetadataError';
import type { NotFoundResource } from './NotFoundResource';

// Errors of the platform that this app never makes, for the other users of this package. The app
// tells the platform's errors apart by `ErrorName`.

type Details = [metadata?: ErrorMetadata, localizeOptions?: unknown, serializeMetadata?: unknown];

export class BadResponseError extends ApiError {
  override name = 'BadResponseError';

  constructor(...details: Details) {
    super(500, 'There is a problem validating the response', ...details);
  }
}

export class BoundsError extends MetadataError {
  override name = 'BoundsError';
}

export class ConflictError extends ApiError {
  static readonly status = 409;
  override name = 'ConflictError';

  constructor(message?: MessageInput | null, ...details: Details) {
    super(
      ConflictError.status,
      message ?? 'The requested action conflicts with the state of data on the server',
      ...details,
    );
  }
}

export class DataConsistencyError extends ApiError {
  override name = 'DataConsistencyError';

  constructor(message: MessageInput, ...details: Details) {
    super(500, message, ...details);
  }
}

export class ForbiddenError extends ApiError {
  override name = 'ForbiddenError';

  constructor(
    message: MessageInput = 'Forbidden',
    metadata?: ErrorMetadata,
    serializeMetadata?: unknown,
  ) {
    super(403, message, metadata, undefined, serializeMetadata);
  }
}

export class GatewayTimeoutError extends ApiError {
  static readonly status = 504;
  override name = 'GatewayTimeoutError';

  constructor(message: MessageInput) {
    super(GatewayTimeoutError.status, message);
  }
}

export class IllegalDutyModificationError extends ApiError {
  override name = 'IllegalDutyModificationError';

  constructor(message: MessageInput) {
    super(400, message);
  }
}

export class InfeasibleInputDutyError extends ApiError {
  override name = 'InfeasibleInputDutyError';

  constructor(message: MessageInput) {
    super(400, message);
  }
}

export class InsufficientChargeError extends ApiError {
  override name = 'InsufficientChargeError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'Charge amount is not sufficient to cover the cost of the purchase',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

export class IntegrationError extends ApiError {
  override name = 'IntegrationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(400, message, metadata, undefined, serializeMetadata);
  }
}

export class InternalServerError extends ApiError {
  override name = 'InternalServerError';

  constructor(detail: MessageInput, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      500,
      typeof detail === 'string' ? `Internal Server Error: ${detail}` : detail,
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

export class InvalidTokenError extends ApiError {
  override name = 'InvalidTokenError';

  constructor(message: MessageInput, ...details: Details) {
    super(401, message, ...details);
  }
}

export class InvariantViolationError extends InternalServerError {
  override name = 'InvariantViolationError';
}

export class MissingOrganizationError extends ApiError {
  override name = 'MissingOrganizationError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'This API call requires scoping it down to a specific organization',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

export class MissingUserError extends ApiError {
  override name = 'MissingUserError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'This API call can only be called by a user',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

export class ModelVersionError extends InternalServerError {
  override name = 'ModelVersionError';
}

/** A call that got no answer. */
export class NoResponseError extends MetadataError {
  override name = 'NoResponseError';

  constructor(cause: Error) {
    super(cause.message, { cause: String(cause) });
  }
}

interface Options {
  metadata?: ErrorMetadata;
  localizeOptions?: unknown;
  serializeMetadata?: unknown;
}

export class NotFoundError extends ApiError {
  override name = 'NotFoundError';
  resource: NotFoundResource;

  constructor(resource: NotFoundResource, options: Options = {}, message?: MessageInput | null) {
    super(
      404,
      message ?? `${resource.charAt(0).toUpperCase()}${resource.slice(1)} was not found`,
      options.metadata,
      options.localizeOptions,
      options.serializeMetadata,
    );
    this.resource = resource;
  }
}

export class NotImplementedError extends ApiError {
  override name = 'NotImplementedError';

  constructor(detail?: string, metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      501,
      detail ? `Not Implemented Error: ${detail}` : 'Not Implemented Error',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

/** A failure of an outside fleet provider to which the platform hands requests. */
export class OpenFleetError extends ApiError {
  override name = 'OpenFleetError';
}

export class OpenFleetImplementationError extends OpenFleetError {
  static readonly status = 500;
  override name = 'OpenFleetImplementationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetImplementationError.status, message, metadata);
  }
}

export class OpenFleetLimitViolationError extends OpenFleetError {
  static readonly status = 400;
  override name = 'OpenFleetLimitViolationError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetLimitViolationError.status, message, metadata);
  }
}

export class OpenFleetNoEstimateError extends OpenFleetError {
  static readonly status = 400;
  override name = 'OpenFleetNoEstimateError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetNoEstimateError.status, message, metadata);
  }
}

export class OpenFleetProviderError extends OpenFleetError {
  static readonly status = 424;
  override name = 'OpenFleetProviderError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(OpenFleetProviderError.status, message, metadata);
  }
}

export class OpenTripPlannerError extends ApiError {
  override name = 'OpenTripPlannerError';

  constructor(...details: Details) {
    super(500, 'OpenTripPlanner returned an error', ...details);
  }
}

export class OrganizationUnavailableError extends ApiError {
  override name = 'OrganizationUnavailableError';

  constructor(metadata?: ErrorMetadata) {
    super(400, 'Organization is not available at the moment', metadata);
  }
}

export class PaymentFlowError extends ApiError {
  override name = 'PaymentFlowError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      400,
      'Chosen payment flow was not supported, attempt operation again with an alternative flow',
      metadata,
      undefined,
      serializeMetadata,
    );
  }
}

export class PaymentMethodError extends ApiError {
  override name = 'PaymentMethodError';

  constructor(message: MessageInput, ...details: Details) {
    super(400, message, ...details);
  }
}

export class RateLimitError extends ApiError {
  static readonly status = 429;
  override name = 'RateLimitError';

  constructor(message?: MessageInput | null, ...details: Details) {
    super(RateLimitError.status, message ?? 'Too many requests', ...details);
  }
}

export class RequestNotInServiceHoursError extends ApiError {
  override name = 'RequestNotInServiceHoursError';

  constructor(message: MessageInput, ...details: Details) {
    super(400, message, ...details);
  }
}

export class ServerTimeoutError extends InternalServerError {
  override name = 'ServerTimeoutError';

  constructor(metadata?: ErrorMetadata, serializeMetadata?: unknown) {
    super(
      'Sorry, our server seems busy right now! Please try again in a moment.',
      metadata,
      serializeMetadata,
    );
  }
}

export class ServiceUnavailableError extends ApiError {
  override name = 'ServiceUnavailableError';

  constructor(message: MessageInput, ...details: Details) {
    super(400, message, ...details);
  }
}

export class TemporarilyUnavailableError extends ApiError {
  override name = 'TemporarilyUnavailableError';

  constructor(detail?: string, metadata?: ErrorMetadata) {
    super(503, detail ? `Temporarily unavailable: ${detail}` : 'Temporarily unavailable', metadata);
  }
}

export class TimeRuleConstraintError extends ApiError {
  override name = 'TimeRuleConstraintError';

  constructor(message: MessageInput, metadata?: ErrorMetadata) {
    super(400, message);
    // Exactly what was given: without metadata there is no empty record either.
    this.metadata = metadata;
  }
}

export class UnauthorizedError extends ApiError {
  static readonly status = 401;
  override name = 'UnauthorizedError';

  constructor(message: MessageInput, ...details: Details) {
    super(UnauthorizedError.status, message, ...details);
  }
}

export class UnexpectedError extends InternalServerError {
  override name = 'UnexpectedError';
}

export class UnmappedApiError extends ApiError {
  override name = 'UnmappedApiError';
}

export class UserBannedError extends ApiError {
  override name = 'UserBannedError';

  constructor(
    message: MessageInput = 'User Banned',
    metadata?: ErrorMetadata,
    serializeMetadata?: unknown,
  ) {
    super(403, message, metadata, undefined, serializeMetadata);
  }
}

export class ValidationError extends ApiError {
  override name = 'ValidationError';

  constructor(message: MessageInput, ...details: Details) {
    super(400, message, ...details);
  }
}

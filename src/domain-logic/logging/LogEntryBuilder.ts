import { isHttpClientError } from '@/api-client/agent/httpErrors';
import { MetadataError } from '@/domain/errors/MetadataError';
import { AuthContextPropagator, CrossServiceContextPropagator } from './ContextPropagator';
import { packageJson } from './packageJson';

export type LogFields = Record<string, unknown> & {
  httpRequest?: Record<string, unknown> | null;
  error?: unknown;
};
export type LogEntry = Record<string, unknown> & { message: string };

/** Lays an error out for Google Cloud's logging and error reporting, or for Pino. */
export class LogEntryBuilder {
  static readonly packageJson = packageJson;

  static build(message: string, fields: LogFields, isForGoogleCloud: boolean): LogEntry {
    const { httpRequest, error, ...data } = fields;
    const authContext = AuthContextPropagator.getContext();
    return {
      message,
      ...(isFilled(data) && { data }),
      ...(isFilled(httpRequest) && { httpRequest }),
      ...(authContext && { authContext }),
      ...CrossServiceContextPropagator.getContext(),
      ...(isPresent(error) && LogEntryBuilder.formatError(error, isForGoogleCloud)),
    };
  }

  static formatError(error: unknown, isForGoogleCloud: boolean): Record<string, unknown> {
    return isForGoogleCloud
      ? LogEntryBuilder.formatErrorForGoogleCloud(error)
      : LogEntryBuilder.formatErrorForPino(error);
  }

  static formatErrorForGoogleCloud(error: unknown): Record<string, unknown> {
    const { name: service, version } = LogEntryBuilder.packageJson;
    const serviceContext = { service, version };
    if (!isHttpClientError(error) && !(error instanceof Error)) {
      return { serviceContext, exception: error };
    }
    const { stack, ...fields } = describe(error);
    return { serviceContext, stack_trace: error.stack, error: fields };
  }

  static formatErrorForPino(error: unknown): { error: unknown } {
    const isDescribed = isHttpClientError(error) || error instanceof MetadataError;
    return { error: isDescribed ? describe(error) : error };
  }
}

/** Of a failed call only what tells the failure: the rest holds the caller's token and the bodies. */
const describe = (error: Error): Record<string, unknown> => {
  if (isHttpClientError(error)) {
    const { name, message, metadata, response } = error;
    return {
      name,
      message,
      ...(metadata && { metadata }),
      ...(response && { status: response.status }),
    };
  }
  const { name, message, stack, _stack, _error, ...fields } = error as Error & InternalFields;
  return { name: name ?? '', message: message ?? '', stack, ...fields };
};

type InternalFields = { _stack?: unknown; _error?: unknown };

const isPresent = (value: unknown): boolean => value !== undefined && value !== null;

const isFilled = (record: object | null | undefined): boolean =>
  Object.keys(record ?? {}).length > 0;

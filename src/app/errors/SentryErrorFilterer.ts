import { isHttpClientError } from '@/api-client/agent/httpErrors';

export class SentryErrorFilterer {
  /** Whether a failure without an HTTP status tells of a fault in the app, not of the connection. */
  static shouldSendError(error: unknown): boolean {
    // Sent without an answer, or called off: that happens to every phone.
    return !(isHttpClientError(error) && (error.request || error.name === 'CanceledError'));
  }
}

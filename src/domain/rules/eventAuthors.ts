import { EventAuthorType } from '@/domain/enumerations/EventAuthorType';
import { EventSource } from '@/domain/enumerations/EventSource';
import type { EventAuthor, RiderEventSource } from '@/domain/records/EventAuthor';

const RIDER_EVENT_SOURCES: readonly RiderEventSource[] = [
  EventSource.RiderInterface,
  EventSource.Ivr,
  EventSource.VantorRiderInterface,
];

export function isRiderSource(source: EventSource): source is RiderEventSource {
  return RIDER_EVENT_SOURCES.some((riderSource) => riderSource === source);
}

export function getAuthorUserId(author: EventAuthor): string | undefined {
  switch (author.type) {
    case EventAuthorType.Rider:
    case EventAuthorType.Driver:
    case EventAuthorType.Admin:
    case EventAuthorType.UnknownUser:
      return author.userId;
    default:
      return undefined;
  }
}

export function getAuthorSource(author: EventAuthor): RiderEventSource | undefined {
  return author.type === EventAuthorType.Rider ? author.source : undefined;
}

export function getAuthorWorkflowRunId(author: EventAuthor): string | undefined {
  return author.type === EventAuthorType.Flow ? author.workflowRunId : undefined;
}

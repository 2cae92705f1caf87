import type { EventAuthorType } from '@/domain/enumerations/EventAuthorType';
import type { EventSource } from '@/domain/enumerations/EventSource';

/** Who or what set an event off. */
export type EventAuthor =
  | { type: typeof EventAuthorType.Rider; userId: string; source?: RiderEventSource }
  | { type: typeof EventAuthorType.Driver; userId: string }
  | { type: typeof EventAuthorType.Admin; userId: string }
  | { type: typeof EventAuthorType.Engine }
  | { type: typeof EventAuthorType.Flow; workflowRunId: string }
  | { type: typeof EventAuthorType.UnknownUser; userId: string };

export type RiderEventSource =
  | typeof EventSource.RiderInterface
  | typeof EventSource.Ivr
  | typeof EventSource.VantorRiderInterface;

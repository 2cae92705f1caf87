/*
 * Creates, reads and changes ride requests, and acts on them while the ride goes on. The base
 * class builds the four standard calls; most others add the name of an action or a part of the
 * ride to the request's own path, then unwrap the body. Nothing is kept between calls, so a
 * Request that the caller already holds does not change when an action succeeds.
 */
import { bodyOf, nothingOf } from '@/api-client/agent/answers';
import { GenericResource } from '@/api-client/agent/GenericResource';
import type { HttpAgent } from '@/api-client/agent/HttpAgentBuilder';
import { pathSegment } from '@/api-client/agent/pathSegment';
import type { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import type { RequestCancelledBy } from '@/domain/enumerations/RequestCancelledBy';
import { Resources } from '@/domain/enumerations/Resources';
import type { CurrentRoute } from '@/domain/records/CurrentRoute';
import type { Insights } from '@/domain/records/Insights';
import type { CancellationDetails, Request } from '@/domain/records/Request';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import type { Tip } from '@/domain/records/Tip';
import type { Vehicle, VehicleLocation } from '@/domain/records/Vehicle';

/** Rides that riders have requested. */
export class RequestResource extends GenericResource {
  /**
   * These initialisers run after super has returned, so the base class has already received the
   * resource name and the agent.
   */
  get = this.buildGet<Request>();
  list = this.buildList<Request>();
  post = this.buildPost<Request>();
  patch = this.buildPatch<Request>();

  constructor(agent: HttpAgent) {
    super(Resources.Requests, agent);
  }

  /**
   * Answers with the cancellation details and not with the updated request. Who cancelled and why
   * must be given; the notes may be left out.
   */
  cancel = async (
    requestId: string,
    body: { cancelledBy: RequestCancelledBy; reason: RequestCancellationReason; notes?: string },
  ): Promise<CancellationDetails> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'cancellation'), body));

  rematch = async (requestId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'rematch'), body));

  getVehicle = async (requestId: string): Promise<Vehicle> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'vehicle')));

  /**
   * Has a path of its own, so a caller can refresh the position without fetching the vehicle
   * record again.
   */
  getVehicleLocation = async (requestId: string): Promise<VehicleLocation> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'vehicleLocation')));

  getCurrentRoute = async (requestId: string): Promise<CurrentRoute> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'currentRoute')));

  /** Fails with status 404 when there is no tip. */
  getTip = async (requestId: string): Promise<Tip> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'tip')));

  /**
   * Shares its path with getTip, so the HTTP verb alone decides between reading and writing.
   */
  postTip = async (requestId: string, body: Tip): Promise<Tip> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'tip'), body));

  getInsights = async (requestId: string): Promise<Insights> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'insights')));

  /**
   * Sends no body, because the request id in the path is the whole input. The calls that reverse a
   * cancellation, a pickup or a dropoff work the same way, as does unmatch.
   */
  reverseNoShow = async (requestId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'reverseNoShow')));

  reverseCancellation = async (requestId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'reverseCancellation')));

  /**
   * A POST to an action path, not a patch of the request, so the body is whatever that action
   * takes and the answer is untyped.
   */
  editDropoff = async (requestId: string, body: object): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'editDropoff'), body));

  unmatch = async (requestId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'unmatch')));

  reversePickup = async (requestId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'reversePickup')));

  reverseDropoff = async (requestId: string): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'reverseDropoff')));

  /**
   * The default makes a call without options send an empty object, whereas unmatch sends no body
   * at all.
   */
  forceMatch = async (requestId: string, body: object = {}): Promise<unknown> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'forceMatch'), body));

  /** What the ride would cost with other riders or other needs. */
  createFareEstimate = async (
    requestId: string,
    body: Pick<Request, 'riders'> | Pick<Request, 'accessibilityFeatures'>,
  ): Promise<RequestFareEstimate> =>
    bodyOf(this.agent.post(this.pathOf(requestId, 'fareEstimate'), body));

  /** Sends nothing of the record but its `metadata`. */
  patchMetadata = async (requestId: string, { metadata }: { metadata: object }): Promise<void> =>
    nothingOf(this.agent.patch(this.pathOf(requestId, 'metadata'), { metadata }));

  /**
   * Two ids are nested: the slots path below the request comes from pathOf, then the slot id and
   * the word complete are added by hand. That is why the slot id goes through pathSegment here.
   */
  slotsComplete = async (requestId: string, slotId: string, body: object): Promise<unknown> =>
    bodyOf(
      this.agent.post(
        `${this.pathOf(requestId, Resources.Slots)}/${pathSegment(slotId)}/complete`,
        body,
      ),
    );

  /**
   * Has a search path of its own and takes free-form params, unlike the searches in sibling
   * resources that send one search term to the list path.
   */
  search = async (params: object): Promise<unknown> =>
    bodyOf(this.agent.get(`${this.resource}/search`, { params }));

  /**
   * The params become the query string, not a body, as in getRequestPolyline. Their type is a bare
   * object, so the compiler does not catch a misspelt name.
   */
  getPaymentOptions = async (requestId: string, params: object): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'paymentOptions'), { params }));

  getRequestPolyline = async (requestId: string, params: object): Promise<unknown> =>
    bodyOf(this.agent.get(this.pathOf(requestId, 'polyline'), { params }));
}

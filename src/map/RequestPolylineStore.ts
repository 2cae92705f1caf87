/*
 * Follows the vehicle of the current ride and offers its place, route and stopovers as observable
 * fields. Starting sets up a reaction to the ride's id, status and pickup time, which switches
 * between a waiting poll that only checks the time and a poll that reads the vehicle every 5
 * seconds and the route every 30. Answers that come after a stop or a change of ride are dropped.
 * The lines are cut when the vehicle's marker arrives, and a camera in follow mode is fitted after
 * each answer.
 */
import {
  compareStructural,
  makeAutoObservable,
  observableRef,
  reaction,
  type IReactionDisposer,
} from 'mobx';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { LatestCall } from '@/app/LatestCall';
import { Poller } from '@/app/Poller';
import { getCurrentRoute, getLastVehicleLocation } from '@/app/requests/rides';
import { RequestStore } from '@/app/rides/RequestStore';
import { PRE_PICKUP_REQUEST_STATUSES, STATUSES_WITH_VEHICLE } from '@/app/rides/requestStatuses';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { MapCoordinate } from '@/device/map/MapView.types';
import { RequestStatus } from '@/domain/enumerations/RequestStatus';
import { SlotType } from '@/domain/enumerations/SlotType';
import type { CurrentRoute } from '@/domain/records/CurrentRoute';
import type { LineString, Position } from '@/domain/records/Geometry';
import type { Request } from '@/domain/records/Request';
import type { VehicleLocation } from '@/domain/records/Vehicle';
import { Time } from '@/domain/time/Time';
import { MINUTE } from '@/domain/time/units';
import { CameraMode } from './CameraMode';
import { lineStringToCoords } from './coordinates';
import type { MapRef } from './MapRef';
import { decodeRoute, drawRouteAsArc, findNearestOnRoute, trimRoute } from './vehicleRoute';
import type { WalkingPolylineInfo } from './WalkingPolylineInfo';
import { WalkingPolylineInfoBuilder } from './WalkingPolylineInfoBuilder';

type Stopovers = CurrentRoute['stopovers'];

/** What keeps the route in view, while the rider wants that. */
interface RouteCamera {
  cameraMode: CameraMode;
  getActivePolylineSegment(): MapCoordinate[] | null;
  fitCameraToPolyline(mapRef: MapRef, coordinates: MapCoordinate[] | null): Promise<void>;
}

/** Follows the vehicle of the rider's current ride while a map shows it. */
export class RequestPolylineStoreClass {
  readonly MAX_DRIVER_DEVIATION_FETCH_RETRY = 3;
  /** So long before the scheduled pickup the vehicle appears. */
  readonly VEHICLE_DISPLAY_THRESHOLD_MINUTES = 8;
  /** Also the time of the vehicle's glide from one place to the next. */
  readonly VEHICLE_LOCATION_UPDATE_INTERVAL_MS = 5000;
  /**
   * Six steps of 5000. The route is due when the running time divides evenly by this, so a value
   * that isn't a whole number of steps would come due less often: 12,000 only every 60,000.
   */
  readonly VEHICLE_ROUTE_UPDATE_INTERVAL_MS = 30_000;
  readonly DRIVER_DEVIATION_THRESHOLD_METERS = 100;
  readonly REQUEST_STATUS_TO_SHOW_VL = STATUSES_WITH_VEHICLE;
  readonly VEHICLE_ENROUTE_TO_PICKUP_STATUS = PRE_PICKUP_REQUEST_STATUSES;

  /** How many times in a row the vehicle was off its route. */
  driverDeviationRetryCount = 0;
  mapRef: MapRef | null = null;
  shouldFetchVehicleOnly = false;
  shouldPollForPolylines = false;
  lastVehicleLocation: VehicleLocation | null = null;
  routeToPickupLineString: LineString | null = null;
  routeToDropoffLineString: LineString | null = null;
  stopovers: Stopovers = [];

  /**
   * While this is null, the store works the same but moves no camera.
   */
  camera: RouteCamera | null = null;
  /**
   * Ends the reaction to the ride. watchRequest calls it before it starts another, so two don't
   * run side by side.
   */
  requestStatusAutoRunDisposer: IReactionDisposer | null = null;
  readonly _polylinePoll = new Poller((runningTime) => this.pollVehicle(runningTime));
  readonly _checkRequestIsWithinDisplayThresholdPoll = new Poller(() =>
    this._checkCanFetchPolyline(this.currentRequest),
  );
  /**
   * After cancel, the check that join gave to a running call says no, and the late answer is
   * dropped.
   */
  private readonly calls = new LatestCall();
  /** How many times in a row the route couldn't be had. */
  private routeFailures = 0;

  constructor() {
    // The records marked as refs are swapped as a whole: a change inside one would redraw nothing.
    // autoBind lets a method be passed on bare, as RequestMap does with handleVehicleAnimationEnd.
    makeAutoObservable(
      this,
      {
        mapRef: observableRef,
        lastVehicleLocation: observableRef,
        routeToPickupLineString: observableRef,
        routeToDropoffLineString: observableRef,
        stopovers: observableRef,
      },
      { autoBind: true },
    );
  }

  get currentRequest(): Request | null {
    // With no active ride the last completed one counts, so its walk to the destination can still
    // be drawn.
    return RequestStore.activeRequest ?? RequestStore.lastCompletedRequest;
  }

  get isVehicleInRouteToPickup(): boolean {
    const status = this.currentRequest?.status;
    return !!status && this.VEHICLE_ENROUTE_TO_PICKUP_STATUS.includes(status);
  }

  get walkToPickupLocation(): WalkingPolylineInfo | null {
    return (
      this.currentRequest && WalkingPolylineInfoBuilder.build(this.currentRequest, SlotType.Pickup)
    );
  }

  get walkToDestination(): WalkingPolylineInfo | null {
    return (
      this.currentRequest && WalkingPolylineInfoBuilder.build(this.currentRequest, SlotType.Dropoff)
    );
  }

  get fallbackDriverPolyline(): MapCoordinate[] | null {
    const arc = drawRouteAsArc(this.currentRequest);
    return arc && lineStringToCoords(arc);
  }

  get vehicleRouteToPickup(): MapCoordinate[] | null {
    return this.routeToPickupLineString && lineStringToCoords(this.routeToPickupLineString);
  }

  get vehicleRouteToDropoff(): MapCoordinate[] | null {
    return this.routeToDropoffLineString && lineStringToCoords(this.routeToDropoffLineString);
  }

  /** Ends with `clearAll`. */
  startPollingWhenPossible(mapRef: MapRef, shouldFetchVehicleOnly = false): void {
    this.shouldFetchVehicleOnly = shouldFetchVehicleOnly;
    // Set before watchRequest, whose reaction runs at once and may already need the map.
    this.mapRef = mapRef;
    this.shouldPollForPolylines = true;
    this.watchRequest();
    // manageRequestLifecycle turns to the waiting poll only from a running vehicle poll. A ride
    // that is still too far off gets its first poll here.
    this.startFirstPoll();
  }

  /**
   * Leaves the known vehicle and route in place. Forgetting them is up to clearVehicleInfo.
   */
  stopPolling(): void {
    this.calls.cancel();
    this._polylinePoll.reset();
    this._checkRequestIsWithinDisplayThresholdPoll.reset();
    this.requestStatusAutoRunDisposer?.();
    this.shouldPollForPolylines = false;
  }

  clearVehicleInfo(): void {
    // An answer still under way would otherwise fill the fields again.
    this.calls.cancel();
    this.lastVehicleLocation = null;
    this.routeToPickupLineString = null;
    this.routeToDropoffLineString = null;
    this.stopovers = [];
    this.routeFailures = 0;
  }

  /**
   * The camera stays, since startPollingWhenPossible doesn't set it again.
   */
  clearAll(): void {
    this.clearVehicleInfo();
    this.stopPolling();
    this.mapRef = null;
    this.shouldFetchVehicleOnly = false;
    this.driverDeviationRetryCount = 0;
  }

  /** The line begins where the vehicle has arrived. */
  handleVehicleAnimationEnd(vehicle: VehicleLocation | null): void {
    const line = this.activeLine;
    const { status, scheduledPickupTs } = this.currentRequest ?? {};
    if (!vehicle || !line || !this.shouldBeShowingVL(status, scheduledPickupTs)) return;

    // Cut on arrival, not when the answer comes: the marker glides for 5 seconds, and a line cut
    // earlier would begin ahead of it.
    const trimmed = this.trimPolylineToLastVehicleLocation(line, vehicle.location?.coordinates);
    if (this.isVehicleInRouteToPickup) {
      this.routeToPickupLineString = trimmed;
    } else {
      this.routeToDropoffLineString = trimmed;
      // The rider is on board, so the way to the pickup is past.
      this.routeToPickupLineString = null;
    }
  }

  shouldBeShowingVL(
    status: RequestStatus | null | undefined,
    scheduledPickupTs: number | null | undefined,
  ): boolean {
    // A time of 0 passes as a number. Only a missing time rules the vehicle out, even for a ride
    // in progress.
    if (!status || typeof scheduledPickupTs !== 'number') return false;
    return (
      status === RequestStatus.InProgress ||
      (this.VEHICLE_ENROUTE_TO_PICKUP_STATUS.includes(status) &&
        this.isPickupWithinDisplayThreshold(scheduledPickupTs))
    );
  }

  isPickupWithinDisplayThreshold(scheduledPickupTs: number | null | undefined): boolean {
    // 8 minutes make 480 seconds from now. Only the far end is limited: a pickup whose time has
    // passed is still within.
    const latest = Time.getNowTs() + this.VEHICLE_DISPLAY_THRESHOLD_MINUTES * MINUTE;
    return typeof scheduledPickupTs === 'number' && scheduledPickupTs <= latest;
  }

  manageRequestLifecycle(
    status: RequestStatus | null | undefined,
    scheduledPickupTs: number | null | undefined,
  ): void {
    const waitingPoll = this._checkRequestIsWithinDisplayThresholdPoll;
    // A poll that already runs is left alone, so that its running time, which decides when the
    // route is due, goes on.
    if (this.shouldBeShowingVL(status, scheduledPickupTs) && !this._polylinePoll.isRunning()) {
      this.startPoll(this._polylinePoll);
      waitingPoll.reset();
    }
    // The pickup was put off, for instance from 400 to 900 seconds away: the vehicle disappears
    // and the waiting poll takes over. A ride in progress keeps its vehicle.
    if (
      !this.isPickupWithinDisplayThreshold(scheduledPickupTs) &&
      !waitingPoll.isRunning() &&
      this._polylinePoll.isRunning() &&
      this.shouldPollForPolylines &&
      status !== RequestStatus.InProgress
    ) {
      this._polylinePoll.reset();
      this.clearVehicleInfo();
      this.startPoll(waitingPoll);
    }

    if (status === RequestStatus.Completed) {
      // Not clearAll, which would drop the map that followRoute still needs. The fields are
      // cleared first, so the camera chooses its segment without the old route, such as the walk
      // to the destination.
      this.stopPolling();
      this.clearVehicleInfo();
      this.followRoute();
    } else if (!status || STATUS_TO_END_IN.includes(status)) {
      this.clearAll();
    }
  }

  async _updatePolylinesAndVehicleLocation(runningTime: number, request: Request): Promise<void> {
    // Taken before the first await, so that a cancel during either call is noticed. If the vehicle
    // call fails, nothing has changed yet.
    const isWanted = this.calls.join();
    const vehicle = await getLastVehicleLocation(request.id);
    if (!isWanted()) return;

    if (
      !this.shouldFetchVehicleOnly &&
      AuthenticatorHelper.hasFeatureFlag(FeatureFlag.EnableDodudEruDriverPolyline)
    ) {
      // Counted for each answer, also when the route is due anyway, so that one place near the
      // line sets the count back to 0.
      const hasDeviated = this.countDeviation(vehicle);
      const isDue = runningTime % this.VEHICLE_ROUTE_UPDATE_INTERVAL_MS === 0;
      // Deviations 1, 2 and 3 in a row each read a route at once. From the 4th on the vehicle
      // waits for the half minute, which keeps a lasting detour from causing a read every 5
      // seconds.
      const isOffRoute =
        hasDeviated && this.driverDeviationRetryCount <= this.MAX_DRIVER_DEVIATION_FETCH_RETRY;
      if (isDue || isOffRoute) {
        // The marker still stands at its last place, and glides to the new one from there.
        const trimAt = hasDeviated ? vehicle : this.lastVehicleLocation;
        try {
          const route = await this.fetchVehicleRouteInformation(request.id, trimAt);
          // Leaves the whole method, so a closed map gets no vehicle either.
          if (!isWanted()) return;
          // The route goes in before the vehicle, because setVehicle fits the camera and should
          // find the new line.
          this.setRoute(route);
        } catch (error) {
          // One lost answer may come with the next question. After that, a rider who waits for
          // the vehicle needs its place more than its route.
          if (isWanted() && this.countRouteFailure() > 1) this.setVehicle(vehicle);
          // Thrown on so that the poller learns of the failure. The setVehicle at the end is
          // skipped, and a first failure leaves the vehicle where it was.
          throw error;
        }
      }
    }

    this.setVehicle(vehicle);
  }

  async fetchVehicleRouteInformation(requestId: string, trimAt: VehicleLocation | null) {
    const { polylines, stopovers } = await getCurrentRoute(requestId);
    const position = trimAt?.location?.coordinates;
    // Read after the answer, so a rider who got in meanwhile gets no line to the pickup. Before
    // the pickup, the line to the dropoff stays whole, as the vehicle hasn't reached it.
    const isToPickup = this.isVehicleInRouteToPickup;
    return {
      routeToPickup: isToPickup
        ? this.decodeAndTrimPolyline(polylines.routeToPickup, position)
        : null,
      routeToDropoff: this.decodeAndTrimPolyline(
        polylines.routeToDropoff,
        isToPickup ? undefined : position,
      ),
      stopovers,
    };
  }

  decodeAndTrimPolyline(encoded: string | undefined, position?: Position): LineString | null {
    return decodeRoute(encoded, position);
  }

  trimPolylineToLastVehicleLocation(line: LineString, position?: Position): LineString {
    return trimRoute(line, position);
  }

  hasDriverDeviatedFromPolyline(position?: Position, line?: LineString | null): boolean {
    const nearest = findNearestOnRoute(position, line);
    // Exactly 100 metres is still on the route. Without a nearest point, as before the first
    // route, there is no deviation.
    if (!nearest || nearest.distance <= this.DRIVER_DEVIATION_THRESHOLD_METERS) return false;

    // Each call that finds a deviation sends an event, so call this once for an answer, not as a
    // mere query.
    AnalyticsHelper.track(EventName.DriverDeviatedFromRoute, {
      requestId: this.currentRequest?.id,
      distance: nearest.distance,
      vehicleLocation: JSON.stringify(position),
      nearestPoint: JSON.stringify(nearest.closestPoint.coordinates),
    });
    return true;
  }

  async _checkCanFetchPolyline(request: Request | null): Promise<void> {
    if (!this.shouldBeShowingVL(request?.status, request?.scheduledPickupTs)) return;
    // The reaction may have started the vehicle's poll already, for example when the pickup was
    // moved forward.
    if (!this._polylinePoll.isRunning()) this.startPoll(this._polylinePoll);
    this._checkRequestIsWithinDisplayThresholdPoll.reset();
  }

  private get activeLine(): LineString | null {
    // With any status that isn't before the pickup, and without a ride, this is the line to the
    // dropoff.
    return this.isVehicleInRouteToPickup
      ? this.routeToPickupLineString
      : this.routeToDropoffLineString;
  }

  private watchRequest(): void {
    this.requestStatusAutoRunDisposer?.();
    this.requestStatusAutoRunDisposer = reaction(
      () => {
        // This object is new on each run, so it has to be compared by content. By reference, any
        // change to the request that reruns this would count as news.
        const { id, status, scheduledPickupTs } = this.currentRequest ?? {};
        return { id, status, scheduledPickupTs };
      },
      ({ id, status, scheduledPickupTs }, before) => {
        // Another ride has another vehicle on another route.
        if (before && before.id !== id) {
          // manageRequestLifecycle leaves a running poll alone, so without this reset the new ride
          // would inherit the old one's running time and wait for its first route.
          this._polylinePoll.reset();
          this._checkRequestIsWithinDisplayThresholdPoll.reset();
          this.clearVehicleInfo();
          this.startFirstPoll();
        }
        this.manageRequestLifecycle(status, scheduledPickupTs);
      },
      { fireImmediately: true, equals: compareStructural },
    );
  }

  /** Polls the vehicle or, until it may be shown, looks every few seconds whether it may. */
  private startFirstPoll(): void {
    const { status, scheduledPickupTs } = this.currentRequest ?? {};
    if (this.shouldBeShowingVL(status, scheduledPickupTs)) {
      this.startPoll(this._polylinePoll);
    } else if (status && STATUS_TO_WAIT_IN.includes(status)) {
      this.startPoll(this._checkRequestIsWithinDisplayThresholdPoll);
    }
  }

  private startPoll(poll: Poller): void {
    // With true the first run comes at once instead of after 5 seconds.
    poll.start(this.VEHICLE_LOCATION_UPDATE_INTERVAL_MS, true);
  }

  private async pollVehicle(runningTime: number): Promise<void> {
    const request = this.currentRequest;
    if (request) await this._updatePolylinesAndVehicleLocation(runningTime, request);
  }

  private countDeviation(vehicle: VehicleLocation): boolean {
    const position = vehicle.location?.coordinates;
    const hasDeviated = this.hasDriverDeviatedFromPolyline(position, this.activeLine);
    this.driverDeviationRetryCount = hasDeviated ? this.driverDeviationRetryCount + 1 : 0;
    return hasDeviated;
  }

  private setRoute(
    route: Awaited<ReturnType<RequestPolylineStoreClass['fetchVehicleRouteInformation']>>,
  ): void {
    this.routeToPickupLineString = keep(this.routeToPickupLineString, route.routeToPickup);
    this.routeToDropoffLineString = keep(this.routeToDropoffLineString, route.routeToDropoff);
    this.stopovers = keep(this.stopovers, route.stopovers);
    // A route that arrives ends the row of failures. A failed vehicle call doesn't touch this
    // count.
    this.routeFailures = 0;
  }

  /**
   * A method of its own because code after an await no longer runs in a MobX action. Called as a
   * method, the change does, as with setRoute and setVehicle.
   */
  private countRouteFailure(): number {
    this.routeFailures += 1;
    return this.routeFailures;
  }

  private setVehicle(vehicle: VehicleLocation): void {
    this.lastVehicleLocation = keep(this.lastVehicleLocation, vehicle);
    // Runs even when keep left the place unchanged, so that a new route alone is fitted too.
    this.followRoute();
  }

  private followRoute(): void {
    const { camera, mapRef } = this;
    if (camera?.cameraMode !== CameraMode.FollowRoute || !mapRef) return;
    const segment = camera.getActivePolylineSegment();
    // Not awaited: the poll is done without waiting for the camera to arrive.
    if (segment) void camera.fitCameraToPolyline(mapRef, segment);
  }
}

/**
 * Stands below the class, whose methods read it only when called, but above the instance. A ride
 * in Processing shows no vehicle yet, so the waiting poll watches it.
 */
const STATUS_TO_WAIT_IN: readonly RequestStatus[] = [
  ...STATUSES_WITH_VEHICLE,
  RequestStatus.Processing,
];
/**
 * Unlike Completed, these drop the map as well, and nothing is followed until
 * startPollingWhenPossible is called again.
 */
const STATUS_TO_END_IN: readonly RequestStatus[] = [
  RequestStatus.Cancelled,
  RequestStatus.ServiceDisruption,
];

/** The known record when the fresh one says the same: then nothing is drawn anew. */
const keep = <T>(known: T, fresh: T): T => (isSameAnswer(known, fresh) ? known : fresh);

/**
 * Shared by the maps: a start for a second one replaces the mapRef and the reaction of the first.
 */
export const RequestPolylineStore = new RequestPolylineStoreClass();

import type {
  CameraOptions,
  EdgePadding,
  FitOptions,
  MapCamera,
  MapCoordinate,
  MapHandle,
  MapRegion,
} from './MapView.types';

/**
 * The camera as the app holds it. A map forgets what it is asked before it is ready or while another
 * screen hides it, so the last move waits here; the phone's map ends the app when the padding leaves no
 * room.
 */
export class Camera implements MapHandle {
  moveCount = 0;

  /** Another screen covers the map. */
  private isHidden = false;
  private map: MapHandle | null = null;
  private height = 0;
  private width = 0;
  private waitingMove: ((map: MapHandle) => void) | null = null;
  private waitingReaders: ((map: MapHandle) => void)[] = [];

  /** When the map is ready. */
  attach(map: MapHandle): void {
    this.map = map;
    this.waitingReaders.forEach((read) => read(map));
    this.waitingReaders = [];
    this.makeWaitingMove();
  }

  setSize({ width, height }: { width: number; height: number }): void {
    this.width = width;
    this.height = height;
    this.isHidden = width === 0 || height === 0;
    this.makeWaitingMove();
  }

  async getCamera(): Promise<MapCamera> {
    const map =
      this.map ?? (await new Promise<MapHandle>((resolve) => this.waitingReaders.push(resolve)));
    return map.getCamera();
  }

  animateCamera(camera: MapCamera, { duration, coveredBelow = 0 }: CameraOptions): void {
    this.move((map) => map.animateCamera(this.raiseCentre(camera, coveredBelow), { duration }));
  }

  animateToRegion(region: MapRegion, duration = 500, coveredBelow = 0): void {
    this.move((map) => map.animateToRegion(this.raise(region, coveredBelow), duration));
  }

  fitToCoordinates(coordinates: MapCoordinate[], { edgePadding, animated }: FitOptions): void {
    this.move((map) =>
      map.fitToCoordinates(addSurroundings(coordinates), {
        edgePadding: this.leaveRoom(edgePadding),
        animated,
      }),
    );
  }

  private move(move: (map: MapHandle) => void): void {
    this.moveCount += 1;
    this.waitingMove = move;
    this.makeWaitingMove();
  }

  private makeWaitingMove(): void {
    const { map, waitingMove } = this;
    if (!map || this.isHidden) return;
    this.waitingMove = null;
    waitingMove?.(map);
  }

  /** As `raise`, on a map that may be turned. */
  private raiseCentre(camera: MapCamera, coveredBelow: number): MapCamera {
    if (coveredBelow <= 0 || coveredBelow >= this.height) return camera;
    const { center, zoom, heading } = camera;
    const shift = ((coveredBelow / 2) * 360) / (256 * 2 ** zoom);
    const latitude =
      center.latitude - shift * Math.cos(toRadians(heading)) * Math.cos(toRadians(center.latitude));
    const longitude = center.longitude - shift * Math.sin(toRadians(heading));
    return { ...camera, center: { latitude, longitude } };
  }

  /** The middle of what stays free lies half of the covered height above the middle of the map. */
  private raise(region: MapRegion, coveredBelow: number): MapRegion {
    if (coveredBelow <= 0 || coveredBelow >= this.height) return region;
    const shift = (coveredBelow / 2 / this.height) * region.latitudeDelta;
    return { ...region, latitude: region.latitude - shift };
  }

  private leaveRoom({ top, right, bottom, left }: EdgePadding): EdgePadding {
    const upright = shrink(this.height, top + bottom);
    const across = shrink(this.width, left + right);
    return {
      top: Math.round(top * upright),
      right: Math.round(right * across),
      bottom: Math.round(bottom * upright),
      left: Math.round(left * across),
    };
  }
}

const toRadians = (degrees: number): number => (degrees / 180) * Math.PI;

/** Degrees, about 200 metres. */
const LEAST_HEIGHT = 0.002;

/** Around a single place, such as the end of a route, the map would else show no street at all. */
function addSurroundings(coordinates: MapCoordinate[]): MapCoordinate[] {
  const latitudes = coordinates.map(({ latitude }) => latitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const missing = LEAST_HEIGHT - (north - south);
  const [first] = coordinates;
  if (!first || missing <= 0) return coordinates;
  return [
    ...coordinates,
    { ...first, latitude: south - missing / 2 },
    { ...first, latitude: north + missing / 2 },
  ];
}

const LEAST_ROOM = 48;

/** The padding shrinks only on a map smaller than planned for, such as beside another app. */
const shrink = (size: number, padding: number): number =>
  size > 0 && padding > size - LEAST_ROOM ? Math.max(0, size - LEAST_ROOM) / padding : 1;

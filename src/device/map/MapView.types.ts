import type { ReactNode, Ref } from 'react';

// The phone's map and the browser's take the same pieces: a `MapView` and, as its children,
// `MapViewMarker`, `MapViewPolyline`, `MapViewPolygons`, `MapViewCircle` and `MapViewPoints`.
// Sizes are points of the screen, radii metres, angles degrees.

export interface MapCoordinate {
  latitude: number;
  longitude: number;
}

/** The visible rectangle: its centre, height and width. */
export interface MapRegion extends MapCoordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapCamera {
  center: MapCoordinate;
  /** At 0 the world is 256 points wide; each level doubles it. */
  zoom: number;
  heading: number;
  pitch: number;
}

export interface FitOptions {
  edgePadding: EdgePadding;
  animated: boolean;
}

export interface CameraOptions {
  /** In milliseconds. */
  duration: number;
  /** The height that is covered at the lower edge. The rest shows the camera's centre. */
  coveredBelow?: number;
}

/** Moves the camera. What is asked before the map is ready, is done when it is. */
export interface MapHandle {
  /** How many moves were asked for so far. The maps themselves don't count them. */
  readonly moveCount?: number;
  getCamera(): Promise<MapCamera>;
  /** Durations are milliseconds; 500 when not given. */
  animateCamera(camera: MapCamera, options: CameraOptions): void;
  /** `coveredBelow` is as for a camera. */
  animateToRegion(region: MapRegion, duration?: number, coveredBelow?: number): void;
  fitToCoordinates(coordinates: MapCoordinate[], options: FitOptions): void;
}

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  testID?: string;
  /** Where the map opens; later changes move nothing. */
  initialRegion: MapRegion;
  zoomEnabled: boolean;
  scrollEnabled: boolean;
  rotateEnabled: boolean;
  pitchEnabled: boolean;
  /** Only with the location permission. */
  showsUserLocation: boolean;
  mapPadding?: EdgePadding;
  onMapReady?: () => void;
  /** Many times a second while the map moves. */
  onRegionChange?: (region: MapRegion) => void;
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** While a finger drags the map. */
  onPanDrag?: () => void;
  /** Drawn once the map is ready. */
  children?: ReactNode;
}

export interface MarkerHandle {
  /** Puts the marker elsewhere without drawing anything anew, often enough for a glide. */
  moveTo(coordinate: MapCoordinate): void;
}

export interface MapViewMarkerProps {
  ref?: Ref<MarkerHandle>;
  testID?: string;
  coordinate: MapCoordinate;
  /** The point of the marker's view that stands on the coordinate, as shares of its size. */
  anchor?: { x: number; y: number };
  /** Apple's map alone shifts markers by it, instead of the anchor. */
  centerOffset?: { x: number; y: number };
  /** Clockwise, around the anchor. */
  rotation?: number;
  /** Lies on the map and turns with it. */
  flat?: boolean;
  zIndex?: number;
  /** False: the view is drawn once. */
  tracksViewChanges?: boolean;
  /** Without a view the platform's own pin shows. */
  children?: ReactNode;
}

export interface MapViewPolylineProps {
  coordinates: MapCoordinate[];
  strokeWidth?: number;
  strokeColor?: string;
  /** Lengths of dash and gap, in turn. With round ends a dash is a dot as wide as the line. */
  lineDashPattern?: number[];
  lineCap?: 'butt' | 'round' | 'square';
}

export interface MapViewPolygonsProps {
  polygons: { id: string; coordinates: MapCoordinate[] }[];
  fillColor: string;
  strokeColor: string;
  strokeWidth: number;
}

export interface MapViewCircleProps {
  center: MapCoordinate;
  radius: number;
  fillColor?: string;
  strokeColor?: string;
  strokeWidth?: number;
}

/** Many places, each marked with the same view, whose foot stands on the place. */
export interface MapViewPointsProps {
  points: { id: string; coordinate: MapCoordinate }[];
  children: ReactNode;
}

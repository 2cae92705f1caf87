import type { Feature } from '@/domain/records/Geometry';
import type {
  GeoJSONSource,
  LayerSpecification,
  LngLatBoundsLike,
  Map as LibraryMap,
  Marker,
  MarkerOptions,
} from 'maplibre-gl';
import type {
  EdgePadding,
  FitOptions,
  MapCamera,
  MapCoordinate,
  MapHandle,
  MapRegion,
  MapViewProps,
} from '../MapView.types';
import { ABOVE_LINES, NAMES, streetStyle } from './streetStyle';
import { addStyleSheet } from './styleSheet';

type Library = typeof import('maplibre-gl');
export type ShapeLayer = Extract<LayerSpecification, { source: string }>;

export type ShapeKind = 'area' | 'line' | 'point';

/** Areas lie under the names of streets, lines over them, points over all. */
const LAYER_ABOVE = { area: NAMES, line: ABOVE_LINES, point: undefined };
/** The library counts tiles of 512 points, the phone's map tiles of 256. */
const ZOOM_SHIFT = 1;
const FIT_DURATION = 600;
const MOST_DENSE = 1.5;

/** The browser's map with the manners of the phone's. */
export class BrowserMap implements MapHandle {
  private readonly map: LibraryMap;
  private isOpen = true;

  constructor(
    private readonly library: Library,
    container: HTMLElement,
    initialRegion: MapRegion,
  ) {
    addStyleSheet();
    this.map = new library.Map({
      container,
      style: streetStyle(window.location.origin),
      bounds: toBounds(cornersOf(initialRegion)),
      attributionControl: false,
      // Without any, each frame places all names of streets anew, in one go.
      fadeDuration: 1,
      trackResize: false,
      // Without a graphics card each point of the picture costs time while the camera moves.
      pixelRatio: Math.min(window.devicePixelRatio, MOST_DENSE),
      // The map is no stop on the keyboard's way.
      keyboard: false,
      boxZoom: false,
      maxPitch: 60,
    });
    this.map.getCanvas().tabIndex = -1;
  }

  on(event: 'load' | 'move' | 'moveend' | 'drag', listener: () => void): void {
    this.map.on(event, listener);
  }

  /**
   * Behind another screen the map keeps its size. Without one, a running move would end at a wrong
   * place.
   */
  resize(): void {
    if (this.map.getContainer().clientHeight > 0) this.map.resize();
  }

  close(): void {
    this.isOpen = false;
    this.map.remove();
  }

  setGestures(gestures: Pick<MapViewProps, `${'zoom' | 'scroll' | 'rotate' | 'pitch'}Enabled`>) {
    const { map } = this;
    for (const zooming of [map.scrollZoom, map.doubleClickZoom, map.touchZoomRotate]) {
      if (gestures.zoomEnabled) zooming.enable();
      else zooming.disable();
    }
    if (gestures.scrollEnabled) map.dragPan.enable();
    else map.dragPan.disable();
    if (gestures.rotateEnabled) {
      map.dragRotate.enable();
      map.touchZoomRotate.enableRotation();
    } else {
      map.dragRotate.disable();
      map.touchZoomRotate.disableRotation();
    }
    if (gestures.pitchEnabled) map.touchPitch.enable();
    else map.touchPitch.disable();
  }

  setPadding({ top, right, bottom, left }: EdgePadding): void {
    const now = this.map.getPadding();
    const isSame =
      top === now.top && right === now.right && bottom === now.bottom && left === now.left;
    // Setting it ends the camera's animation, which may just have begun.
    if (!isSame) this.map.setPadding({ top, right, bottom, left });
  }

  getRegion(): MapRegion {
    const { lat: latitude, lng: longitude } = this.map.getCenter();
    const bounds = this.map.getBounds();
    return {
      latitude,
      longitude,
      latitudeDelta: bounds.getNorth() - bounds.getSouth(),
      longitudeDelta: bounds.getEast() - bounds.getWest(),
    };
  }

  async getCamera(): Promise<MapCamera> {
    const { lat: latitude, lng: longitude } = this.map.getCenter();
    return {
      center: { latitude, longitude },
      zoom: this.map.getZoom() + ZOOM_SHIFT,
      heading: this.map.getBearing(),
      pitch: this.map.getPitch(),
    };
  }

  animateCamera({ center, zoom, heading, pitch }: MapCamera, { duration }: { duration: number }) {
    this.map.easeTo({
      center: [center.longitude, center.latitude],
      zoom: zoom - ZOOM_SHIFT,
      bearing: heading,
      pitch,
      duration,
    });
  }

  animateToRegion(region: MapRegion, duration: number): void {
    this.map.fitBounds(toBounds(cornersOf(region)), { linear: true, duration });
  }

  fitToCoordinates(coordinates: MapCoordinate[], { edgePadding, animated }: FitOptions): void {
    this.map.fitBounds(toBounds(coordinates), {
      linear: true,
      padding: edgePadding,
      duration: animated ? FIT_DURATION : 0,
    });
  }

  addMarker(coordinate: MapCoordinate, options: MarkerOptions): Marker {
    return new this.library.Marker({ ...options, subpixelPositioning: true })
      .setLngLat([coordinate.longitude, coordinate.latitude])
      .addTo(this.map);
  }

  addShapes(kind: ShapeKind, layers: ShapeLayer[]): void {
    for (const layer of layers) {
      if (!this.map.getSource(layer.source)) {
        this.map.addSource(layer.source, { type: 'geojson', data: collect([]) });
      }
      this.map.addLayer(layer, LAYER_ABOVE[kind]);
    }
  }

  setShapes(source: string, features: Feature[]): void {
    this.map.getSource<GeoJSONSource>(source)?.setData(collect(features));
  }

  removeShapes(layers: ShapeLayer[]): void {
    // A closed map has no content left to remove.
    if (!this.isOpen) return;
    layers.forEach(({ id }) => this.map.removeLayer(id));
    new Set(layers.map(({ source }) => source)).forEach((id) => this.map.removeSource(id));
  }

  addPicture(name: string, draw: () => HTMLImageElement | ImageData, pixelRatio: number): void {
    if (this.isOpen && !this.map.hasImage(name)) this.map.addImage(name, draw(), { pixelRatio });
  }
}

const collect = (features: Feature[]) =>
  ({ type: 'FeatureCollection', features }) as GeoJSON.FeatureCollection;

const cornersOf = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) => [
  { latitude: latitude - latitudeDelta / 2, longitude: longitude - longitudeDelta / 2 },
  { latitude: latitude + latitudeDelta / 2, longitude: longitude + longitudeDelta / 2 },
];

function toBounds(coordinates: MapCoordinate[]): LngLatBoundsLike {
  const latitudes = coordinates.map(({ latitude }) => latitude);
  const longitudes = coordinates.map(({ longitude }) => longitude);
  return [
    [Math.min(...longitudes), Math.min(...latitudes)],
    [Math.max(...longitudes), Math.max(...latitudes)],
  ];
}

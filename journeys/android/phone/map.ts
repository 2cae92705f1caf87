import type { Facility } from './Engine';
import {
  flag,
  list,
  method,
  NativeError,
  number,
  object,
  promise,
  record,
  text,
  type Take,
} from './native';
import { type OnView, SCREEN } from './views';

/** `react-native-maps`: the map moves at once. What it can't take would end the app on a phone. */
export const map: Facility = (_, engine) => {
  const regions = new Map<number, Region>();

  const move = (view: OnView, wanted: Region) => {
    const region = fitToScreen(wanted);
    regions.set(view.tag, region);
    engine.later(() => {
      view.send('topRegionChange', { region, isGesture: false });
      view.send('topRegionChangeComplete', { region, isGesture: false });
    });
  };

  return {
    RNMapsAirModule: {
      getCamera: promise([number], (tag) => {
        const region = regions.get(tag);
        if (!region) throw new NativeError('E_MAP_CAMERA', 'The map view is null.');
        const { latitude, longitude, longitudeDelta } = region;
        const zoom = Math.log2(DEGREES / longitudeDelta);
        return { center: { latitude, longitude }, heading: 0, pitch: 0, zoom };
      }),
    },
    RNMapsMapView: {
      setProps: method([record({ initialRegion: region })], function (this: OnView, props) {
        if (props.initialRegion) regions.set(this.tag, fitToScreen(props.initialRegion));
      }),
      animateToRegion: method([json(region), number], function (this: OnView, wanted) {
        move(this, wanted);
      }),
      animateCamera: method([json(camera), number], function (this: OnView, { center, zoom }) {
        move(this, { ...center, latitudeDelta: 0, longitudeDelta: DEGREES / 2 ** zoom });
      }),
      fitToCoordinates: method(
        [json(somePlaces), json(padding), flag],
        function (this: OnView, places) {
          const [latitude, latitudeDelta] = span(places.map((each) => each.latitude));
          const [longitude, longitudeDelta] = span(places.map((each) => each.longitude));
          move(this, { latitude, longitude, latitudeDelta, longitudeDelta });
        },
      ),
    },
    RNMapsMarker: {
      setProps: method([record({ coordinate: place })], () => {}),
      setCoordinates: method([number, number], () => {}),
    },
    RNMapsPolyline: { setProps: method([record({ coordinates: list(place) })], () => {}) },
    RNMapsGooglePolygon: { setProps: method([record({ coordinates: somePlaces })], () => {}) },
    RNMapsCircle: { setProps: method([record({ center: place, radius: number })], () => {}) },
  };
};

/** From the left to the right of the screen at zoom 0, where the world is 256 points wide. */
const DEGREES = (360 * SCREEN.width) / 256;
const SHAPE = SCREEN.width / SCREEN.height;

function fitToScreen({ latitude, longitude, latitudeDelta, longitudeDelta }: Region): Region {
  const width = Math.max(longitudeDelta, latitudeDelta * SHAPE);
  return { latitude, longitude, latitudeDelta: width / SHAPE, longitudeDelta: width };
}

/** Java reads each of them, and fails where one is missing. */
const numbers =
  <Name extends string>(...names: Name[]): Take<Record<Name, number>> =>
  (value, engine) => {
    const given = object(value, engine);
    const taken = names.map((name) => [name, number(given[name], engine)]);
    return Object.fromEntries(taken) as Record<Name, number>;
  };

const place = numbers('latitude', 'longitude');
const region = numbers('latitude', 'longitude', 'latitudeDelta', 'longitudeDelta');
type Region = ReturnType<typeof region>;

const somePlaces: Take<ReturnType<typeof place>[]> = (value, engine) => {
  const places = list(place)(value, engine);
  if (places.length === 0) throw new NativeError('ERR_EMPTY', 'an empty list');
  return places;
};

const camera: Take<{ center: ReturnType<typeof place>; zoom: number }> = (value, engine) => ({
  ...numbers('zoom', 'heading', 'pitch')(value, engine),
  center: place(object(value, engine).center, engine),
});

const padding: Take<void> = (value, engine) => {
  const { top, right, bottom, left } = numbers('top', 'right', 'bottom', 'left')(value, engine);
  if (top + bottom >= SCREEN.height || left + right >= SCREEN.width) {
    throw new NativeError('ERR_NO_ROOM', 'a padding that leaves no room');
  }
};

/** Commands take records as texts. */
const json =
  <T>(take: Take<T>): Take<T> =>
  (value, engine) =>
    take(JSON.parse(text(value, engine)), engine);

/** The middle, and the distance between the ends. */
function span(values: number[]): [middle: number, length: number] {
  const [least, most] = [Math.min(...values), Math.max(...values)];
  return [(least + most) / 2, most - least];
}

import {
  Component,
  type ComponentProps,
  type ReactNode,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
} from 'react';
import { View } from 'react-native';

/**
 * Stands in for the phone's map: writes down what the camera and the markers are told, and shows
 * every piece as a view with its properties. Reports events as told by `fireEvent`.
 */
export const mapDouble = {
  calls: [] as { order: string; values: unknown[] }[],
  /** False: the map opens only when a test reports `mapReady`. */
  opensAtOnce: true,
  camera: { center: { latitude: 1, longitude: 2 }, zoom: 12, heading: 30, pitch: 0 },

  reset() {
    this.calls = [];
    this.opensAtOnce = true;
  },
  /** What an order was given with, each time. */
  told: (order: string) =>
    mapDouble.calls.filter((call) => call.order === order).map(({ values }) => values),
};

const note =
  (order: string) =>
  (...values: unknown[]) =>
    void mapDouble.calls.push({ order, values });

type Props = ComponentProps<typeof View> & { children?: ReactNode };
type MapProps = Props & { ref?: Ref<object>; onMapReady: () => void };

export default function MapView({ ref, ...props }: MapProps) {
  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: note('animateToRegion'),
      animateCamera: note('animateCamera'),
      fitToCoordinates: note('fitToCoordinates'),
      getCamera: async () => {
        note('getCamera')();
        return mapDouble.camera;
      },
    }),
    [],
  );
  const open = useEffectEvent(() => mapDouble.opensAtOnce && props.onMapReady());
  useEffect(() => void open(), []);
  return <View {...props} />;
}

export class Marker extends Component<Props> {
  setCoordinates = note('setCoordinates');

  render() {
    return <View {...this.props} />;
  }
}

export const Polyline = (props: Props) => <View testID="polyline" {...props} />;
export const Polygon = (props: Props) => <View testID="polygon" {...props} />;
export const Circle = (props: Props) => <View testID="circle" {...props} />;

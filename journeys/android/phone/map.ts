import type { Facility } from './Engine';
import { promise, number } from './native';

const CENTER = { latitude: 49.2827, longitude: -123.1207 };

/** `react-native-maps`. */
export const map: Facility = () => ({
  RNMapsAirModule: {
    getCamera: promise([number], () => ({
      center: CENTER,
      heading: 0,
      pitch: 0,
      zoom: 13,
      altitude: 0,
    })),
  },
});

import type { RouteProp } from '@react-navigation/native';

type Screens = ReactNavigation.RootParamList;

/** For `useRoute`: the route of one screen, with the parameters that the screen declares. */
export type RouteOf<Name extends keyof Screens> = RouteProp<Pick<Screens, Name>, Name>;

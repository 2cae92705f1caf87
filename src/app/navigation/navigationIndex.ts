export { FarePassScreenStateType } from './FarePassScreenStateType';
export { FavoriteScreenStateType } from './FavoriteScreenStateType';
export { Pathname } from './Pathname';
export { RootNavigation } from './RootNavigation';
export { ScreenName } from './ScreenName';

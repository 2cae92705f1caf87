export { FarePassScreenStateType } from './FarePassScreenStateType';
export { FavoriteScreenStateType } from './FavoriteScreenStateType';
export { Pathname } from './Pathname';
export { ScreenName } from './ScreenName';

import type { StackCardStyleInterpolator, StackNavigationOptions } from '@react-navigation/stack';
import type { ViewStyle } from 'react-native';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { colors } from './colors';
import { MODAL_MAX_WIDTH } from './MODAL_MAX_WIDTH';
import { UIStateStore } from './UIStateStore';

// The phone takes the navigator's own cards and transitions. The web form shows screens as cards
// of limited width over what lies behind them.

export const getStackOptions = (isTransparent: boolean): StackNavigationOptions => ({
  presentation: isTransparent ? 'transparentModal' : 'modal',
});

export const getScreenCardStyle = (isNarrowCard: boolean): ViewStyle => {
  if (OS !== OsType.Web) return FILLING;

  const maxHeight = UIStateStore.screenHeight;
  return isNarrowCard
    ? { width: MODAL_MAX_WIDTH, maxHeight, backgroundColor: colors.white }
    : { maxHeight };
};

/** Run in a browser, a card would else grow with its content and take its header out of sight. */
export const FILLING: ViewStyle = { flex: 1 };

export const getCardStyleInterpolator = (): StackCardStyleInterpolator | undefined =>
  OS === OsType.Web ? dimBehindCard : undefined;

export const getScreenOptionsWithNoOverlay = (): StackNavigationOptions => ({
  headerShown: false,
  cardStyle: getScreenCardStyle(UIStateStore.shouldShowLandscapeWeb),
});

export const getOptions = (): StackNavigationOptions => ({
  ...getScreenOptionsWithNoOverlay(),
  cardStyleInterpolator: getCardStyleInterpolator(),
});

export const getNonDismissibleScreenOptions = (): StackNavigationOptions => ({
  gestureEnabled: false,
  ...getOptions(),
});

const dimBehindCard: StackCardStyleInterpolator = ({ current }) => ({
  overlayStyle: { backgroundColor: colors.navigatorOverlay, opacity: current.progress },
});

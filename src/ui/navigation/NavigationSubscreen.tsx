import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusTrapWrapper } from '@/ui/confirmation/FocusTrapWrapper';
import { NavigationSubscreenHeader } from './NavigationSubscreenHeader';
import { useTakesTouches } from './useTakesTouches';

type Props = PropsWithChildren<
  Pick<
    ComponentProps<typeof NavigationSubscreenHeader>,
    'title' | 'isDismissable' | 'showCloseButton' | 'hideBorder'
  >
> & { fallbackFocus?: string };

/** The frame of a stack's screen. Without a title it has no header; an empty one keeps the button. */
export const NavigationSubscreen = ({
  title,
  children,
  fallbackFocus = 'h1',
  ...headerProps
}: Props) => {
  const { top, right, bottom, left } = useSafeAreaInsets();
  const isCurrent = useIsFocused();
  const takesTouches = useTakesTouches();

  return (
    <View
      // Android would else build the whole screen anew each time that it takes touches again.
      collapsable={false}
      pointerEvents={takesTouches ? 'auto' : 'none'}
      style={{
        flex: 1,
        paddingTop: top,
        paddingRight: right,
        paddingBottom: bottom,
        paddingLeft: left,
      }}
    >
      <FocusTrapWrapper unmountTrap={!isCurrent} fallbackFocus={fallbackFocus}>
        {title != null && <NavigationSubscreenHeader title={title} {...headerProps} />}
        {children}
      </FocusTrapWrapper>
    </View>
  );
};

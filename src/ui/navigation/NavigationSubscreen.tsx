import { useIsFocused } from '@react-navigation/native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FocusTrapWrapper } from '@/ui/confirmation/FocusTrapWrapper';
import { SecondTapGuard } from '@/ui/guards/SecondTapGuard';
import { NavigationSubscreenHeader } from './NavigationSubscreenHeader';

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

  return (
    <SecondTapGuard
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
    </SecondTapGuard>
  );
};

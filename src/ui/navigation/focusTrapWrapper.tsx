import { useRoute } from '@react-navigation/native';
import type { ComponentProps, ComponentType } from 'react';
import { NavigationSubscreen } from './NavigationSubscreen';
import type { ScreenRoute } from './NavigationSubscreenHeader';

interface Options<ScreenProps> extends Omit<
  ComponentProps<typeof NavigationSubscreen>,
  'title' | 'children'
> {
  Screen: ComponentType<ScreenProps>;
  title?: string | ((route: ScreenRoute) => string);
}

/** Declares a stack's screen: gives it the safe-area frame and the standard header. */
export function focusTrapWrapper<ScreenProps extends object>({
  Screen,
  title,
  ...frameProps
}: Options<ScreenProps>): ComponentType<ScreenProps> {
  const FramedScreen = (props: ScreenProps) => {
    const route = useRoute<ScreenRoute>();
    return (
      <NavigationSubscreen
        title={typeof title === 'function' ? title(route) : title}
        {...frameProps}
      >
        <Screen {...props} />
      </NavigationSubscreen>
    );
  };
  return FramedScreen;
}

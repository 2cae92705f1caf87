import { NavigationContext } from '@react-navigation/native';
import { type PropsWithChildren, useContext, useLayoutEffect } from 'react';
import { Keyboard } from 'react-native';
import { useLocation } from 'react-router';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import type { LayerContents, LayerProps } from './LayerContents';

/** Draws what the layer has at the current path. A path below a listed one doesn't match. */
export const HomeLayer = ({ contents, ...props }: LayerProps & { contents: LayerContents }) => {
  const { pathname } = useLocation();
  const Content = contents[pathname];
  if (!Content) return null;
  return (
    <ErrorBoundary key={pathname}>
      <TypingScope>
        <Content {...props} />
      </TypingScope>
    </ErrorBoundary>
  );
};

/**
 * Ends the rider's typing just before its fields go. React Native leaves the focus, and with it the keyboard, to a
 * field that is gone, and a screen reader isn't taken to the next screen while a field has the focus.
 */
const TypingScope = ({ children }: PropsWithChildren) => {
  const navigation = useContext(NavigationContext);
  useLayoutEffect(
    () => () => {
      // On a screen above this one the rider types on.
      if (navigation?.isFocused()) Keyboard.dismiss();
    },
    [navigation],
  );
  return children;
};

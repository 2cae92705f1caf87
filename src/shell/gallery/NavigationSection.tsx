/*
 * Shows the subscreen header with different titles and options, two back buttons, a link that
 * navigates, and an error boundary at work. The headers and buttons are live parts of the page,
 * not pictures of it.
 */
import { View } from 'react-native';
import { Pathname } from '@/app/navigation/Pathname';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { TextButton } from '@/ui/buttons/TextButton';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigationSubscreenHeader } from '@/ui/navigation/NavigationSubscreenHeader';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { lightColors } from '@/ui/theme/lightColors';

export const NavigationSection = () => {
  // The hook has to run during render; the function it returns is called later, when the link is
  // pressed.
  const navigate = useNavigateToScreen();

  return (
    <View style={{ gap: 16, marginHorizontal: -16 }}>
      <NavigationSubscreenHeader title="Account" />
      <NavigationSubscreenHeader
        title="Default Trip Preferences"
        navigator={NavigatorKind.Router}
      />
      <NavigationSubscreenHeader title="Edit Favorite Location" showCloseButton hideBorder />
      <NavigationSubscreenHeader title="Profile" isDismissable={false} />
      <NavigationSubscreenHeader title="" />
      <View style={{ backgroundColor: lightColors.borderMap }}>
        <BackButton />
        <BackButton square containerStyles={{ marginTop: 0 }} />
      </View>
      <TextButton
        text="Move the home hub to its search"
        textVariant="interactive"
        containerStyle={{ marginHorizontal: 16 }}
        onPress={() => navigate(Pathname.Search)}
      />
      <ErrorBoundary>
        <Failing />
      </ErrorBoundary>
    </View>
  );
};

/**
 * Throws on every render, so it must stay inside the ErrorBoundary. Without a boundary around it,
 * React would unmount the whole tree instead of this piece.
 */
const Failing = () => {
  throw new Error('A piece that cannot be drawn disappears');
};

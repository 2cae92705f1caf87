import { View } from 'react-native';
import { MemoryRouter } from 'react-router';
import { StableNavigateContextProvider } from '@/app/navigation/StableNavigateContext';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigationSubscreenHeader } from '@/ui/navigation/NavigationSubscreenHeader';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { lightColors } from '@/ui/theme/lightColors';

const FUTURE = { v7_startTransition: true, v7_relativeSplatPath: true };

export const NavigationSection = () => (
  <MemoryRouter initialEntries={['/', '/search']} future={FUTURE}>
    <StableNavigateContextProvider>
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
        <ErrorBoundary>
          <Failing />
        </ErrorBoundary>
      </View>
    </StableNavigateContextProvider>
  </MemoryRouter>
);

const Failing = () => {
  throw new Error('A piece that cannot be drawn disappears');
};

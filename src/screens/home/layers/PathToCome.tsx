/*
 * Draws a card with the current path as its text and a button to the home path. It takes no props
 * and reads the path from the router, so it can be listed for any path as it is.
 */
import { StyleSheet, View } from 'react-native';
import { useLocation } from 'react-router';
import { Pathname } from '@/app/navigation/Pathname';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { CardWrapper } from '@/ui/map-controls/CardWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { Text } from '@/ui/text/Text';

/** Stands in for a card over the map that isn't built yet. */
export const PathToCome = () => {
  const { pathname } = useLocation();
  const navigateToScreen = useNavigateToScreen();

  // The button leads to Pathname.Home whatever was open before, not one step back.
  return (
    <CardWrapper>
      <FloatingCard>
        <View style={styles.card}>
          <Text variant="secondary" testID="pathToCome">
            {pathname}
          </Text>
          <PrimaryButton
            title={st.common.accessibilityBackButton()}
            onPress={() => navigateToScreen(Pathname.Home)}
          />
        </View>
      </FloatingCard>
    </CardWrapper>
  );
};

/**
 * paddingTop wins over padding, so the 16 applies to the other three sides.
 */
const styles = StyleSheet.create({ card: { gap: 16, padding: 16, paddingTop: 0 } });

import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { st } from '@/app/texts/st';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Images } from '@/ui/pictures/Images';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { Text } from '@/ui/text/Text';

/** Shown while the platform looks for rides. */
export const RideOptionsLoadingCard = () => {
  const { bottom } = useSafeAreaInsets();
  const text = useReadingStart();

  return (
    <FloatingCard noPadding>
      <LoadingShimmer />
      <View style={[styles.content, { paddingBottom: bottom + 24 }]}>
        <Image
          aria-hidden
          source={Images.searchingRides}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text ref={text} variant="header" textCenter>
          {st.components.rideOptionsCard.loading()}
        </Text>
      </View>
    </FloatingCard>
  );
};

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingTop: 28, paddingHorizontal: 16 },
  picture: { width: 80, height: 80 },
});

import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { st } from '@/app/texts/st';
import { SearchFieldType } from '@/screens/search/SearchFieldType';
import { TouchableButtonWrapper } from '@/ui/buttons/TouchableButtonWrapper';
import { cardShadow } from '@/ui/map-controls/cardShadow';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const texts = st.components.timeline;

interface Props {
  requestedPickupAddress: string;
  requestedDropoffAddress: string;
  /** Else the addresses show in full. */
  isOnOneLine: boolean;
  /** Gets the end that the rider wants to change. */
  handlePressPill: (initialFocus: SearchFieldType) => void;
}

/** Tells from where to where, and leads back to the search. */
export const OriginDestinationPill = ({
  requestedPickupAddress,
  requestedDropoffAddress,
  isOnOneLine,
  handlePressPill,
}: Props) => {
  const { top } = useSafeAreaInsets();
  const numberOfLines = isOnOneLine ? 1 : undefined;

  return (
    <View style={[styles.pill, { marginTop: top + 8 }]}>
      <TouchableButtonWrapper
        label={`${texts.pickup()} ${requestedPickupAddress}`}
        testID="pillOrigin"
        onPress={() => handlePressPill(SearchFieldType.Origin)}
        style={styles.end}
      >
        <Text s14 numberOfLines={numberOfLines} flexShrink1>
          {requestedPickupAddress}
        </Text>
      </TouchableButtonWrapper>
      <TouchableButtonWrapper
        label={`${texts.dropoff()} ${requestedDropoffAddress}`}
        testID="pillDestination"
        onPress={() => handlePressPill(SearchFieldType.Destination)}
        style={styles.end}
      >
        <Image
          aria-hidden
          source={Images.arrowRight}
          tintColor={colors.gray50}
          style={styles.arrow}
        />
        <Text s14 numberOfLines={numberOfLines} flexShrink1>
          {requestedDropoffAddress}
        </Text>
      </TouchableButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    marginHorizontal: 8,
    marginBottom: 8,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.white,
    ...cardShadow('below'),
  },
  end: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 8,
    paddingVertical: 12,
  },
  arrow: { width: 12, height: 12 },
});

import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { RequestHelper } from '@/app/rides/RequestHelper';
import type { Currency } from '@/domain/enumerations/Currency';
import type { Fare } from '@/domain/records/Fare';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import { FareSemantics, type FareTarget } from '@/domain/rules/FareSemantics';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

interface Props {
  initialFare: Fare;
  fareEstimate: RequestFareEstimate | null;
  handleNavigateDiscountDetails: (fareTarget: FareTarget) => void;
}

/** What a change adds to the fare. Its place is kept free until the rider changes something. */
export const FareChange = ({ initialFare, fareEstimate, handleNavigateDiscountDetails }: Props) => (
  <View collapsable={false} aria-live="polite" style={styles.area}>
    {fareEstimate && (
      <FareChangeText
        text={RequestHelper.getFareChange(
          fareEstimate.fare.total - initialFare.total,
          initialFare.currency as Currency,
        )}
        onPress={
          FareSemantics.hasDiscount(fareEstimate)
            ? () => {
                const { fare, fareRedemptions } = fareEstimate;
                handleNavigateDiscountDetails({ fare, fareRedemptions });
              }
            : undefined
        }
      />
    )}
  </View>
);

const FareChangeText = ({ text, onPress }: { text: string; onPress?: () => void }) =>
  onPress ? (
    <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.link}>
      <Text flexShrink1>{text}</Text>
      <FontAwesomeIconWrapper icon="info-circle" size={16} color={colors.gray70} />
    </TouchableOpacity>
  ) : (
    <Text>{text}</Text>
  );

const styles = StyleSheet.create({
  area: { minHeight: 36, justifyContent: 'center' },
  link: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 8 },
});

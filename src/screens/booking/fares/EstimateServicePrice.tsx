import { useNavigation } from '@react-navigation/native';
import { toJS } from 'mobx';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FareSemantics, type FareTarget } from '@/domain/rules/FareSemantics';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FareRenderer } from './FareRenderer';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DiscountDetails]: FareTarget;
    }
  }
}

interface Props {
  fareTarget: FareTarget;
  /** Lets the rider see what was taken off. */
  showAsButton?: boolean;
  showHorizontal?: boolean;
  style?: StyleProp<ViewStyle>;
}

const texts = st.screens.discountDetails;

/** What a ride costs and, if that is less, what it would cost without discounts. */
export const EstimateServicePrice = ({
  fareTarget,
  showAsButton = false,
  showHorizontal = false,
  style,
}: Props) => {
  const navigation = useNavigation();
  const { fare, fareRedemptions } = fareTarget;
  const fullPrice = CurrencyHelper.format(fare.cost, fare.currency);

  const openDetails = () =>
    navigation.navigate(ScreenName.DiscountDetails, {
      fare: toJS(fare),
      fareRedemptions: toJS(fareRedemptions),
    });

  return (
    <View style={[showHorizontal ? styles.row : styles.column, style]}>
      <Text>
        {FareSemantics.requiresPayment(fareTarget)
          ? FareRenderer.renderPriceAmount(fareTarget)
          : FareRenderer.renderZeroFare(fareTarget)}
      </Text>
      {FareSemantics.hasDiscount(fareTarget) &&
        (showAsButton ? (
          <TextButton
            role="button"
            text={fullPrice}
            textStyle={styles.fullPrice}
            containerStyle={styles.button}
            rightIconProps={{ icon: 'info-circle', size: 16, color: colors.gray70 }}
            testPropertyKey="discountInfoButton"
            accessibilityLabel={texts.discountInfoButton()}
            onPress={openDetails}
          />
        ) : (
          <Text aria-label={texts.discountApplied()} style={styles.fullPrice}>
            {fullPrice}
          </Text>
        ))}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: { flexDirection: 'row' },
  fullPrice: {
    marginRight: 4,
    fontSize: 16,
    color: colors.gray70,
    textDecorationLine: 'line-through',
  },
});

import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { ScreenName } from '@/app/navigation/ScreenName';
import type { PaymentOption, PaymentSelection } from '@/app/payments/RequestPaymentMethodHelper';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { PaymentMethodTypeConfigType } from '@/domain/enumerations/PaymentMethodTypeConfigType';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { RadioButton } from '@/ui/settings/RadioButton';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RequestPurchaseButton } from './RequestPurchaseButton';

interface Props {
  paymentMethod: PaymentOption;
  selectedPaymentMethod: PaymentSelection;
  onSelectPaymentMethod: (selection: PaymentSelection) => void;
  /** From 0. */
  indexInList: number;
  numberOfOptions: number;
}

/** One way to pay for a ride. */
export const RequestPaymentMethodEntry = ({
  paymentMethod: { name, description, icon, value, configType, ...purchase },
  selectedPaymentMethod: selected,
  onSelectPaymentMethod,
  indexInList,
  numberOfOptions,
}: Props) => {
  const navigation = useNavigation();
  const isSelected =
    value.paymentMethodId === selected.paymentMethodId &&
    value.paymentMethodTypeId === selected.paymentMethodTypeId;
  const { purchaseButtonEnabled, purchaseButtonText, purchaseButtonLink } = purchase;
  const hint = `${indexInList + 1} ${st.common.outOf()} ${numberOfOptions}`;

  return (
    <View style={styles.entry}>
      <TouchableListItemWrapper
        accessibilityRole="menuitem"
        aria-selected={isSelected}
        {...accessibilityDescription({ hint })}
        onPress={() => onSelectPaymentMethod(value)}
        style={styles.row}
      >
        <RadioButton value={isSelected} />
        <View style={styles.texts}>
          <Text>{name}</Text>
          {!!description && <Text variant="smSecondary">{description}</Text>}
        </View>
        <FontAwesomeIconWrapper icon={icon} size={20} color={colors.gray70} />
      </TouchableListItemWrapper>

      {configType === PaymentMethodTypeConfigType.Ticket && (
        <SecondaryButton
          paddingHorizontal
          testID="viewTicketsButton"
          title={st.screens.viewTickets.title()}
          onPress={() =>
            navigation.navigate(ScreenName.GroupAccount, { screen: ScreenName.ViewTickets })
          }
        />
      )}
      {isSelected && purchaseButtonEnabled && !!purchaseButtonText && !!purchaseButtonLink && (
        <View style={styles.purchase}>
          <RequestPurchaseButton
            purchaseButtonText={purchaseButtonText}
            purchaseButtonLink={purchaseButtonLink}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  entry: { paddingVertical: 4, gap: 8 },
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  texts: { flex: 1, gap: 2 },
  purchase: { paddingHorizontal: 16 },
});

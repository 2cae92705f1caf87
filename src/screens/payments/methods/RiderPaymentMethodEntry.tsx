import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import type { PaymentMethodRow } from './PaymentMethodRow';
import { RiderPaymentMethodHelper } from './RiderPaymentMethodHelper';
import { VirtualConnectedAccountType } from './VirtualConnectedAccountType';

interface Props {
  paymentMethod: PaymentMethodRow;
  disabled?: boolean;
  /** Null: the row of the default way to pay is the selected one. */
  selectedPaymentMethodId?: string | null;
  onSelectPaymentMethod: (id: string | null) => void;
  /** From 0. */
  indexInList: number;
  numberOfOptions: number;
  showSelected?: boolean;
}

const texts = st.screens.paymentMethods;

/** One of the ways to pay, in a list of them. */
export const RiderPaymentMethodEntry = observer(
  ({
    paymentMethod,
    disabled = false,
    selectedPaymentMethodId,
    onSelectPaymentMethod,
    indexInList,
    numberOfOptions,
    showSelected = false,
  }: Props) => {
    const image = RiderPaymentMethodHelper.getIconForPaymentMethod(paymentMethod);
    const isSelected =
      showSelected && !disabled && isChosen(paymentMethod, selectedPaymentMethodId);

    return (
      <TouchableListItemWrapper
        accessibilityRole="menuitem"
        aria-selected={isSelected}
        {...accessibilityDescription({
          hint: `${indexInList + 1} ${st.common.outOf()} ${numberOfOptions}`,
        })}
        disabled={disabled}
        onPress={() => onSelectPaymentMethod(paymentMethod.id)}
        style={styles.row}
      >
        <View style={[styles.picture, disabled && styles.faded]}>
          {RiderPaymentMethodHelper.getIconComponentForPaymentMethod(paymentMethod) ??
            (image && (
              <Image aria-hidden source={image} style={styles.image} resizeMode="contain" />
            ))}
        </View>
        <View style={styles.texts}>
          <Text s18 color={disabled ? 'textDisabled' : undefined}>
            {RiderPaymentMethodHelper.getShortPaymentMethodName(paymentMethod)}
          </Text>
          {paymentMethod.default && <Text variant="smSecondary">{texts.defaultSubtitle()}</Text>}
        </View>
        {isSelected && (
          <FontAwesomeIconWrapper
            icon="check"
            size={17}
            color={lightColors.interactivePrimary}
            testID="selectedMethod"
          />
        )}
        {disabled && <Text variant="smSecondary">{texts.notAvailable()}</Text>}
      </TouchableListItemWrapper>
    );
  },
);

const isChosen = (
  { id, connectedAccountType }: PaymentMethodRow,
  selectedId: string | null | undefined,
): boolean =>
  selectedId ? id === selectedId : connectedAccountType === VirtualConnectedAccountType.Default;

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
  },
  picture: { width: 50, height: 30 },
  image: { width: 50, height: 30 },
  faded: { opacity: 0.4 },
  texts: { flex: 1 },
});

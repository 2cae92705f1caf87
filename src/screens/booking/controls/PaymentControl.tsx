import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { useShownEstimate } from '@/app/booking/useShownEstimate';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import type { PaymentSelection } from '@/app/payments/RequestPaymentMethodHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { EstimateService } from '@/domain/records/EstimateService';
import { colors } from '@/ui/theme/colors';
import { CardIconAction } from './CardIconAction';
import { getPaymentMethodInfo } from './getPaymentMethodInfo';
import type { ControlProps } from './RideOptionsControls';

const texts = st.components.rideOptionsCardBody;
const LONGEST_TITLE = 25;

interface Props extends ControlProps {
  selectedService: EstimateService | null;
  isJourneySelected: boolean;
  paymentMethodTitle?: string;
}

/** Red while the choice won't do. The booking itself checks it again. */
export const PaymentControl = observer(
  ({
    estimateStore,
    estimateInputStore,
    estimatesUserInput,
    isDisabled,
    selectedService,
    isJourneySelected,
    paymentMethodTitle,
  }: Props) => {
    const navigation = useNavigation();
    const { isAllowedToProceed, icon, ...info } = getPaymentMethodInfo({
      input: estimatesUserInput,
      service: selectedService,
      estimate: useShownEstimate(estimateStore, selectedService?.serviceId),
      isJourneySelected,
    });
    const title = paymentMethodTitle ?? info.title;
    const isWarning = !isAllowedToProceed && !isDisabled;

    const onPaymentMethodPress = (selection: PaymentSelection) => {
      const { estimateInput } = estimateInputStore;
      if (estimateInput) estimateInputStore.setEstimateInput({ ...estimateInput, ...selection });
    };

    const openPicker = () => {
      AnalyticsHelper.track(EventName.RideOptionsEventPayment);
      if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.PaymentMethodTypesInDodudEru)) {
        navigation.navigate(ScreenName.SelectRequestPaymentMethod, {
          estimateInputStore,
          onPaymentMethodPress,
          selectedService,
        });
        return;
      }
      navigation.navigate(ScreenName.SelectRiderPaymentMethod, {
        selectedPaymentMethodId: estimatesUserInput.paymentMethodId ?? null,
        isCashEnabled: selectedService?.serviceIsCashEnabled ?? false,
        onPaymentMethodPress: (paymentMethodId) =>
          onPaymentMethodPress({
            paymentMethodId,
            paymentMethodTypeId: findTypeId(paymentMethodId),
          }),
      });
    };

    return (
      <CardIconAction
        testID="paymentMethodIconAction"
        icon={icon}
        title={shorten(title)}
        accessibilityLabel={texts.accessibilityLabelPayment()}
        accessibilityHint={texts.accessibilityHintPayment()}
        accessibilityValue={title}
        isDisabled={isDisabled}
        onPress={openPicker}
        titleColor={isWarning ? colors.red70 : undefined}
        iconColor={isWarning ? colors.red50 : undefined}
        containerStyle={!isAllowedToProceed && { backgroundColor: colors.red10 }}
      />
    );
  },
);

const shorten = (title: string): string =>
  title.length > LONGEST_TITLE ? `${title.slice(0, LONGEST_TITLE - 3)}...` : title;

/** Without a method the driver takes the money, as from riders who have none. */
const findTypeId = (paymentMethodId: string | null): string | null => {
  const { defaultPaymentMethodType, getPaymentMethodType } = PaymentMethodTypeStore;
  if (!paymentMethodId) return defaultPaymentMethodType?.id ?? null;
  const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
  return getPaymentMethodType(method?.paymentMethodTypeId ?? '')?.id ?? null;
};

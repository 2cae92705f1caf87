import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { PaymentOption, PaymentSelection } from '@/app/payments/RequestPaymentMethodHelper';
import { st } from '@/app/texts/st';
import { browserProps } from '@/device/browserProps';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Divider } from '@/ui/lists/Divider';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { WebColors } from '@/ui/theme/WebColors';
import { useRefreshOnOpen } from '../methods/useRefreshOnOpen';
import { RequestPaymentMethodEntry } from './RequestPaymentMethodEntry';

interface Props {
  paymentMethods: readonly PaymentOption[];
  selectedPaymentMethod: PaymentSelection;
  onSelectPaymentMethod: (selection: PaymentSelection) => void;
  handleAddPaymentMethod: () => void;
  handleConfirm: () => void;
  isPaymentSheetLoading: boolean;
}

const texts = st.screens.selectPaymentMethod;

/** The ways to pay for a ride, and the buttons that add one and take over the choice. */
export const RequestPaymentMethodList = observer(
  ({
    paymentMethods,
    selectedPaymentMethod,
    onSelectPaymentMethod,
    handleAddPaymentMethod,
    handleConfirm,
    isPaymentSheetLoading,
  }: Props) => {
    const { isMissing, isLoading, refresh } = useRefreshOnOpen();

    const confirm = () => {
      const { paymentMethodId } = selectedPaymentMethod;
      const chosen = paymentMethods.find(({ value }) => value.paymentMethodId === paymentMethodId);
      if (chosen?.name) {
        // The digits after the dot are nobody's business.
        const paymentType = chosen.name.split('•')[0]?.trim();
        AnalyticsHelper.track(EventName.RideOptionsEventPaymentConfirm, { paymentType });
      }
      handleConfirm();
    };

    return (
      <View style={styles.screen}>
        <FlatList
          {...browserProps({ role: 'menu' })}
          data={paymentMethods}
          extraData={selectedPaymentMethod}
          keyExtractor={({ value }) => `${value.paymentMethodId}-${value.paymentMethodTypeId}`}
          ItemSeparatorComponent={Divider}
          renderItem={({ item, index }) => (
            <RequestPaymentMethodEntry
              paymentMethod={item}
              selectedPaymentMethod={selectedPaymentMethod}
              onSelectPaymentMethod={onSelectPaymentMethod}
              indexInList={index}
              numberOfOptions={paymentMethods.length}
            />
          )}
          ListFooterComponent={
            <>
              {isMissing && <FetchFailure refresh={refresh} isRetrying={isLoading} />}
              <TouchableListItemWrapper
                testPropertiesKey="addPaymentMethod"
                disabled={isPaymentSheetLoading}
                onPress={handleAddPaymentMethod}
                style={styles.add}
              >
                <FontAwesomeIconWrapper
                  icon="plus"
                  size={20}
                  color={WebColors.interactivePrimary}
                />
                <Text flex1 variant="interactive">
                  {texts.addPaymentMethod()}
                </Text>
              </TouchableListItemWrapper>
            </>
          }
        />
        <ButtonWrapper>
          <PrimaryButton
            testID="paymentMethodConfirm"
            title={texts.confirm()}
            loading={isPaymentSheetLoading}
            onPress={confirm}
          />
        </ButtonWrapper>
      </View>
    );
  },
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  add: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 18,
    paddingHorizontal: 18,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: colors.borderGray,
  },
});

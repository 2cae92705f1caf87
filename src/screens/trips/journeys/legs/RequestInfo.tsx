import { observer } from 'mobx-react-lite';
import { type PropsWithChildren, useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { RequestPaymentMethodHelper } from '@/app/payments/RequestPaymentMethodHelper';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { listCounts } from '@/app/rides/listCounts';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import type { Fare } from '@/domain/records/Fare';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { CollapsibleView } from './CollapsibleView';

interface Props {
  riders?: readonly Count<RiderType>[] | null;
  accessibilityFeatures?: readonly Count<AccessibilityFeature>[] | null;
  paymentInfo?: { fare: Pick<Fare, 'total' | 'currency'>; paymentMethodId: string };
}

const texts = st.components.journey;

/** Who rides, what they need and what it costs. */
export const RequestInfo = ({ riders, accessibilityFeatures, paymentInfo }: Props) => {
  const viewKey = useId();
  if (!riders?.length && !accessibilityFeatures?.length && !paymentInfo) return null;

  return (
    <CollapsibleView title={texts.tripDetailLabel()} viewKey={viewKey}>
      {!!riders?.length && (
        <Section title={texts.ridersTitle()}>
          <Text variant="smSecondary">{listCounts(riders, RequestHelper.riderTypeToString)}</Text>
        </Section>
      )}
      {!!accessibilityFeatures?.length && (
        <Section title={texts.accessibilityTitle()}>
          <Text variant="smSecondary">
            {listCounts(accessibilityFeatures, RequestHelper.accessibilityTypeToString)}
          </Text>
        </Section>
      )}
      {paymentInfo && (
        <Section title={texts.paymentInfoLabel()}>
          <Payment {...paymentInfo} />
        </Section>
      )}
    </CollapsibleView>
  );
};

const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View accessible style={styles.section}>
    <Text variant="smSecondary" fontBold>
      {title}
    </Text>
    {children}
  </View>
);

const Payment = observer(({ fare, paymentMethodId }: NonNullable<Props['paymentInfo']>) => {
  const method = PaymentMethodStore.getPaymentMethodById(paymentMethodId);
  return (
    <View style={styles.payment}>
      <Text variant="smSecondary">{CurrencyHelper.format(fare.total, fare.currency)}</Text>
      {method && (
        <Text variant="smSecondary">{RequestPaymentMethodHelper.getPaymentMethodName(method)}</Text>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    marginTop: 10,
    paddingBottom: 8,
    gap: 2,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
  },
  payment: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 8,
  },
});

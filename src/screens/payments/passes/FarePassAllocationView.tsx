import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FarePassAllocationStatus } from '@/domain/enumerations/FarePassAllocationStatus';
import { FarePassType } from '@/domain/enumerations/FarePassType';
import type { FarePassAllocation } from '@/domain/records/FarePassAllocation';
import { ProgressBar } from '@/ui/fields/ProgressBar';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { FarePassCard } from './FarePassCard';
import { FarePassStore } from './FarePassStore';
import { formatDateTs } from './formatDateTs';
import { isUpcomingAllocation } from './isUpcomingAllocation';
import {
  findBalancePercentRemaining,
  findTimePercentRemaining,
  getTimeRemaining,
} from './remainingOfPass';
import { usePaymentMethodText } from './usePaymentMethodText';

interface Props {
  allocationId: string;
  handleNavigateWebView: (link: { uri: string }) => void;
}

const texts = st.screens.viewFarePass;

export const FarePassAllocationView = observer(({ allocationId, ...others }: Props) => {
  const allocation = FarePassStore.findFarePassAllocation(allocationId);
  // A refresh may have dropped it. The header leads back.
  return allocation ? <Details allocation={allocation} {...others} /> : null;
});

const Details = ({
  allocation,
  handleNavigateWebView,
}: Pick<Props, 'handleNavigateWebView'> & { allocation: FarePassAllocation }) => {
  const { farePass, startTs, endTs, createdAt, notes } = allocation;
  const paidWith = usePaymentMethodText(allocation) || notes;

  return (
    <ScrollView contentContainerStyle={styles.content}>
      <FarePassCard farePass={farePass} allocation={allocation} />
      <View style={styles.summary}>
        {farePass.type === FarePassType.StoredValue ? (
          <BalanceProgress {...allocation} />
        ) : (
          <TimeProgress {...allocation} />
        )}
      </View>
      <Entry title={texts.purchaseDateTitle()}>{formatDateTs(createdAt)}</Entry>
      <Entry title={texts.purchasePriceTitle()}>
        {CurrencyHelper.format(farePass.cost, farePass.currency)}
      </Entry>
      {farePass.type === FarePassType.CalendarBased && !!startTs && (
        <Entry title={texts.startDateTitle()}>{formatDateTs(startTs)}</Entry>
      )}
      {!!paidWith && <Entry title={texts.paymentMethodTitle()}>{paidWith}</Entry>}
      {isUpcomingAllocation(allocation) && !!endTs && (
        <Entry title={texts.expiryDateTitle()}>{formatDateTs(endTs)}</Entry>
      )}
      <View>
        <Text variant="upperCaseTitle">{texts.termsTitle()}</Text>
        <Text variant="smSecondary" mt4>
          {farePass.simpleTermsOfUse}
        </Text>
        <TextButton
          text={st.components.confirmPurchase.termsLinkText()}
          textVariant="smInteractive"
          onPress={() => {
            const uri = farePass.termsOfUseUrl;
            if (uri?.startsWith('https://')) handleNavigateWebView({ uri });
          }}
        />
      </View>
    </ScrollView>
  );
};

const TimeProgress = (allocation: FarePassAllocation) => {
  const { status, farePass } = allocation;
  if (status === FarePassAllocationStatus.Deactivated || isUpcomingAllocation(allocation)) {
    return null;
  }

  const remaining = getTimeRemaining(allocation);
  return (
    <Progress
      title={texts.timeRemainingTitle()}
      text={remaining && texts.timeRemainingText({ remaining })}
      percent={findTimePercentRemaining(allocation)}
      color={farePass.color}
    />
  );
};

const BalanceProgress = (allocation: FarePassAllocation) => {
  const { status, farePass, amountRedeemed } = allocation;
  const { amount, currency } = farePass;
  if (!amount || amountRedeemed == null || status === FarePassAllocationStatus.Deactivated) {
    return null;
  }

  return (
    <Progress
      title={texts.balanceTitle()}
      text={texts.creditRemaining({
        amount: CurrencyHelper.format(amount - amountRedeemed, currency),
      })}
      percent={findBalancePercentRemaining(allocation)}
      color={farePass.color}
    />
  );
};

interface ProgressProps {
  title: string;
  text: string | null;
  percent: number;
  color: string;
}

const Progress = ({ title, text, percent, color }: ProgressProps) => (
  <>
    <Entry title={title}>{text}</Entry>
    <View style={styles.bar}>
      <ProgressBar
        progressPercent={percent}
        backgroundColor={colors.borderColor}
        barColor={color}
      />
    </View>
  </>
);

const Entry = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <View accessible style={styles.entry}>
    <Text variant="upperCaseTitle">{title}</Text>
    {!!children && <Text>{children}</Text>}
  </View>
);

const styles = StyleSheet.create({
  content: { padding: 16, gap: 16 },
  summary: {
    gap: 8,
    paddingBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  bar: { height: 8 },
  entry: { gap: 4 },
});

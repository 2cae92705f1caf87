import { StyleSheet, View } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { WalletTransactionType } from '@/domain/enumerations/WalletTransactionType';
import type { WalletTransaction } from '@/domain/records/WalletTransaction';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

const texts = st.screens.viewWallet;

const titles: Record<WalletTransactionType, () => string> = {
  [WalletTransactionType.Spend]: texts.transactionTitleSpend,
  [WalletTransactionType.TopUp]: texts.transactionTitleTopUp,
  [WalletTransactionType.Refund]: texts.transactionTitleRefund,
  [WalletTransactionType.AutoTopUp]: texts.transactionTitleAutoLoad,
};

export const WalletTransactionEntry = ({ transaction }: { transaction: WalletTransaction }) => {
  const { type, amountChanged } = transaction;
  const isGain = amountChanged > 0;
  const amount = CurrencyHelper.format(
    amountChanged,
    AuthenticatorHelper.getOrganization().currency,
  );

  return (
    <View accessible role="menuitem" style={styles.row}>
      <View style={styles.line}>
        <Text fontBold flexShrink1>
          {/* A later version of the platform may know more types. */}
          {titles[type]?.()}
        </Text>
        <Text color={isGain ? 'positiveHighContrast' : 'textPrimary'}>
          {isGain ? `+${amount}` : amount}
        </Text>
      </View>
      <Text variant="secondary">
        {formatTimeAccordingToOrg({
          value: getShownTs(transaction),
          showDate: true,
          dateFormat: 'ddd, LL',
        })}
      </Text>
    </View>
  );
};

/** What a trip cost counts for the time of the trip. */
const getShownTs = ({
  type,
  amountChanged,
  tripRequestedPickupTs,
  createdAt,
}: WalletTransaction): number =>
  (type === WalletTransactionType.Spend && amountChanged <= 0 && tripRequestedPickupTs) ||
  createdAt;

const styles = StyleSheet.create({
  row: {
    gap: 4,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderColor,
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: 16,
  },
});

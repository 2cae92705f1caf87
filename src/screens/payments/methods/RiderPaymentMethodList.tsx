import { observer } from 'mobx-react-lite';
import { FlatList, StyleSheet, View } from 'react-native';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { st } from '@/app/texts/st';
import { browserProps } from '@/device/browserProps';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { EmptyNote } from '@/ui/state/EmptyNote';
import { FetchFailure } from '@/ui/state/FetchFailure';
import { colors } from '@/ui/theme/colors';
import { getPaymentMethodRows } from './getPaymentMethodRows';
import type {
  PaymentMethodRow,
  PaymentMethodRowBrand,
  RequiredProviderTypes,
} from './PaymentMethodRow';
import { RiderPaymentMethodEntry } from './RiderPaymentMethodEntry';
import { useRefreshOnOpen } from './useRefreshOnOpen';
import { VirtualConnectedAccountType } from './VirtualConnectedAccountType';

interface Props {
  handleAddPaymentMethod: () => void;
  /** The id is null in a row that stands for no stored method. */
  onSelectPaymentMethod: (id: string | null, brand: PaymentMethodRowBrand) => void;
  /** For a choice of what to pay with, which a wallet that waits for its first top-up can't be. */
  showSelected?: boolean;
  /** Null: the default way to pay. */
  selectedPaymentMethodId?: string | null;
  isCashEnabled?: boolean;
  paymentMethodTypeRequired?: RequiredProviderTypes;
  isPaymentSheetLoading?: boolean;
}

const texts = st.screens.selectPaymentMethod;

/** The rider's ways to pay, and the button that adds one. */
export const RiderPaymentMethodList = observer(
  ({
    handleAddPaymentMethod,
    onSelectPaymentMethod,
    showSelected,
    selectedPaymentMethodId,
    isCashEnabled = true,
    paymentMethodTypeRequired,
    isPaymentSheetLoading,
  }: Props) => {
    const { isMissing, isLoading, refresh } = useRefreshOnOpen();
    const rows = getPaymentMethodRows(paymentMethodTypeRequired);
    const canAdd =
      PaymentMethodTypeStore.getAllPaymentProvidersByType(paymentMethodTypeRequired).length > 0;

    const retry = isMissing && <FetchFailure refresh={refresh} isRetrying={isLoading} />;
    const add = canAdd && (
      <View style={styles.padded}>
        <PrimaryButton
          title={texts.addPaymentMethod()}
          onPress={handleAddPaymentMethod}
          loading={isPaymentSheetLoading}
          testID="addPaymentMethod"
        />
      </View>
    );
    if (rows.length === 0) {
      return (
        <>
          {retry || <EmptyNote icon="dollar-sign" text={texts.noPaymentMethod()} />}
          {/* Whoever has to pay by card and has none comes here to add one. */}
          {add}
        </>
      );
    }

    return (
      <FlatList
        {...browserProps({ role: 'menu' })}
        style={styles.list}
        data={rows}
        keyExtractor={(row) => row.id ?? row.connectedAccountType}
        renderItem={({ item, index }) => (
          <RiderPaymentMethodEntry
            paymentMethod={item}
            disabled={isDefaultWay(item) ? !isCashEnabled : showSelected && !item.id}
            selectedPaymentMethodId={selectedPaymentMethodId}
            showSelected={showSelected}
            indexInList={index}
            numberOfOptions={rows.length}
            onSelectPaymentMethod={(id) => onSelectPaymentMethod(id, item.brand)}
          />
        )}
        ListFooterComponent={
          <>
            {retry}
            {add}
          </>
        }
      />
    );
  },
);

const isDefaultWay = ({ connectedAccountType }: PaymentMethodRow): boolean =>
  connectedAccountType === VirtualConnectedAccountType.Default;

const styles = StyleSheet.create({
  list: { backgroundColor: colors.gray4 },
  padded: { padding: 16 },
});

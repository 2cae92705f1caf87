import { observer } from 'mobx-react-lite';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { PaymentProviderType } from '@/domain/enumerations/PaymentProviderType';
import { StripePaymentMethodType } from '@/domain/enumerations/StripePaymentMethodType';
import type { PaymentProvider } from '@/domain/records/PaymentMethodType';
import { Images } from '@/ui/pictures/Images';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { showSetDefaultPaymentMethodModal } from '../methods/showSetDefaultPaymentMethodModal';
import type { AddKaveloParams } from './AddKavelo';
import type { AddPaymentMethodParams } from './AddPaymentMethod';
import type { AddStripePaymentMethodSessionParams } from './AddStripePaymentMethodSession';
import { useMobileStripePayment } from './useMobileStripePayment';

type Props = AddPaymentMethodParams & {
  /** Goes back one screen. */
  handleDismiss: () => void;
  /** Goes back to the screen that opened this one. */
  handleDismissStack: () => void;
  handleNavigateAddKavelo: (params: AddKaveloParams) => void;
  handleNavigateAddStripePaymentMethodSession: (
    params: AddStripePaymentMethodSessionParams,
  ) => void;
};

const texts = st.screens.addPaymentMethod;

/** The ways to add a payment method that the organisation offers. */
export const AddPaymentMethodView = observer(
  ({
    paymentMethodTypeRequired,
    onPaymentMethodSuccessfullyAdded,
    handleDismiss,
    handleDismissStack,
    handleNavigateAddKavelo,
    handleNavigateAddStripePaymentMethodSession,
  }: Props) => {
    const hasSheet = AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RiderStripePaymentSDK);

    const handleAdded = (addedId: string) =>
      showSetDefaultPaymentMethodModal(addedId, async (paymentMethodId) => {
        // The sheet lies above this screen, everything else is a screen of its own.
        if (hasSheet) handleDismiss();
        else handleDismissStack();
        await onPaymentMethodSuccessfullyAdded?.(paymentMethodId);
      });

    const { loading, openPaymentSheet } = useMobileStripePayment({ onSuccess: handleAdded });

    const openSession = (stripeMethodType: StripePaymentMethodType) =>
      handleNavigateAddStripePaymentMethodSession({
        stripeMethodType,
        onPaymentMethodSuccessfullyAdded: handleAdded,
      });

    const open: Record<RowId, () => void> = {
      StripeCreditCard: () => {
        if (hasSheet) void openPaymentSheet();
        else openSession(StripePaymentMethodType.Card);
      },
      StripeSEPA: () => openSession(StripePaymentMethodType.SepaDebit),
      Kavelo: () => handleNavigateAddKavelo({ onPaymentMethodSuccessfullyAdded: handleAdded }),
    };

    return (
      <SettingsList
        data={getRows(
          PaymentMethodTypeStore.getAllPaymentProvidersByType(paymentMethodTypeRequired),
          hasSheet,
        )}
        onPressItem={(id) => open[id as RowId]()}
        loading={loading}
      />
    );
  },
);

type RowId = 'StripeCreditCard' | 'StripeSEPA' | 'Kavelo';
type Row = SettingsListRow & { id: RowId };

const CARD: Row = {
  id: 'StripeCreditCard',
  type: SettingsListItemType.List,
  title: texts.card(),
  image: Images.creditCard,
  imageStyle: { width: 50, height: 20 },
};
const SEPA: Row = {
  id: 'StripeSEPA',
  type: SettingsListItemType.List,
  title: texts.sepaDebit(),
  iconComponent: <SvgIconWrapper icon={SvgIcon.SepaIcon} widthFixed={50} heightFixed={20} />,
};
const KAVELO: Row = {
  id: 'Kavelo',
  type: SettingsListItemType.List,
  title: texts.kavelo(),
  iconComponent: <SvgIconWrapper icon={SvgIcon.KaveloIcon} widthFixed={50} heightFixed={20} />,
};

/** One row for each way, however many types of the organisation offer it. */
const getRows = (providers: PaymentProvider[], hasSheet: boolean): Row[] => [
  ...new Set(providers.flatMap((provider) => getRowsOfProvider(provider, hasSheet))),
];

function getRowsOfProvider(provider: PaymentProvider, hasSheet: boolean): Row[] {
  switch (provider.type) {
    case PaymentProviderType.Stripe: {
      const methods = provider.config.clientSafe.enabledMethods ?? [StripePaymentMethodType.Card];
      // The sheet takes accounts by itself, so with it they have no row of their own.
      const rows = { card: CARD, sepaDebit: hasSheet ? null : SEPA };
      return methods.flatMap((method) => rows[method] ?? []);
    }
    case PaymentProviderType.Kavelo:
      return [KAVELO];
    case PaymentProviderType.Vemmo:
    case PaymentProviderType.Wallet:
      return [];
    default:
      // The platform may know providers that this app doesn't.
      provider satisfies never;
      return [];
  }
}

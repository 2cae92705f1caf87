import type { ImageSourcePropType } from 'react-native';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { Images } from '@/ui/pictures/Images';
import type { SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { colors } from '@/ui/theme/colors';
import { AccountListItem } from './AccountListItem';
import { withGlyph } from './withGlyph';

/** What the menu offers this rider, as the organisation has it set up, in the order of the table. */
export function getAccountRows(): SettingsListRow[] {
  const { organization, globalApp, hasFeatureFlag } = AuthenticatorHelper;
  const hasChoice = (globalApp?.linkedOrganizations.length ?? 0) > 1;
  const hasTickets =
    OS !== OsType.Web &&
    hasFeatureFlag(FeatureFlag.Tickets) &&
    !!PaymentMethodTypeStore.ticketPaymentMethodType;
  const organizationName = organization?.name ?? '';

  const rows: Record<AccountListItem, Omit<SettingsListRow, 'id'> | false> = {
    [AccountListItem.Organization]:
      hasChoice && withPicture(texts.organization({ organizationName }), Images.globeAmericas),
    [AccountListItem.ScheduledTrips]: withGlyph(texts.scheduledTrips(), 'calendar'),
    [AccountListItem.PastTrips]: withPicture(texts.pastTrips(), Images.pastTrips),
    [AccountListItem.Tickets]: hasTickets && withGlyph(texts.tickets(), 'ticket'),
    [AccountListItem.FarePasses]:
      hasFeatureFlag(FeatureFlag.FarePasses) && withGlyph(texts.farePasses(), 'ticket'),
    [AccountListItem.Promos]:
      hasFeatureFlag(FeatureFlag.Promos) &&
      withPicture(st.screens.listPromoScreen.menuTitle(), Images.promoIcon),
    [AccountListItem.Payments]: withPicture(texts.payments(), Images.payments),
    [AccountListItem.Favorites]: withGlyph(texts.favoriteLocations(), 'heart'),
    [AccountListItem.DefaultTripPreferences]:
      hasFeatureFlag(FeatureFlag.ShowDefaultRequestPreferences) &&
      withGlyph(texts.defaultTripPreferences(), 'sliders'),
    [AccountListItem.GroupMemberships]: withPicture(
      texts.groupMemberships(),
      Images.groupMemberships,
    ),
    [AccountListItem.Cases]:
      hasFeatureFlag(FeatureFlag.VantorCasesOnRider) && withGlyph(texts.cases(), 'folder-open'),
    [AccountListItem.FleetAgreements]: withGlyph(texts.fleetAgreements(), 'car-bus'),
    [AccountListItem.Help]: withPicture(texts.help(), Images.help),
    [AccountListItem.Legal]: withPicture(texts.legal(), Images.legal),
    [AccountListItem.SignOut]: toEnd(texts.signout()),
    [AccountListItem.Delete]: toEnd(texts.deleteAccount()),
  };
  return Object.entries(rows).flatMap(([id, row]) => (row ? [{ id, ...row }] : []));
}

const texts = st.screens.account;

const withPicture = (title: string, image: ImageSourcePropType) => ({
  title,
  type: SettingsListItemType.List,
  image,
});

/** A row that ends the rider's sign-in. */
const toEnd = (title: string) => ({
  title,
  type: SettingsListItemType.Action,
  color: colors.red50,
  withHeader: true,
});

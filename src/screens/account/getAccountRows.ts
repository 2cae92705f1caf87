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
import { toGlyphRow } from './toGlyphRow';

/** What the menu offers this rider, as the organisation has it set up. */
export function getAccountRows(): SettingsListRow[] {
  const { organization, globalApp, hasFeatureFlag } = AuthenticatorHelper;
  const hasChoice = (globalApp?.linkedOrganizations.length ?? 0) > 1;
  const hasTickets =
    OS !== OsType.Web &&
    hasFeatureFlag(FeatureFlag.Tickets) &&
    !!PaymentMethodTypeStore.ticketPaymentMethodType;
  const organizationName = organization?.name ?? '';

  return [
    hasChoice &&
      withPicture(
        AccountListItem.Organization,
        texts.organization({ organizationName }),
        Images.globeAmericas,
      ),
    toGlyphRow(AccountListItem.ScheduledTrips, texts.scheduledTrips(), 'calendar'),
    withPicture(AccountListItem.PastTrips, texts.pastTrips(), Images.pastTrips),
    hasTickets && toGlyphRow(AccountListItem.Tickets, texts.tickets(), 'ticket'),
    hasFeatureFlag(FeatureFlag.FarePasses) &&
      toGlyphRow(AccountListItem.FarePasses, texts.farePasses(), 'ticket'),
    hasFeatureFlag(FeatureFlag.Promos) &&
      withPicture(AccountListItem.Promos, st.screens.listPromoScreen.menuTitle(), Images.promoIcon),
    withPicture(AccountListItem.Payments, texts.payments(), Images.payments),
    toGlyphRow(AccountListItem.Favorites, texts.favoriteLocations(), 'heart'),
    hasFeatureFlag(FeatureFlag.ShowDefaultRequestPreferences) &&
      toGlyphRow(AccountListItem.DefaultTripPreferences, texts.defaultTripPreferences(), 'sliders'),
    withPicture(
      AccountListItem.GroupMemberships,
      texts.groupMemberships(),
      Images.groupMemberships,
    ),
    hasFeatureFlag(FeatureFlag.VantorCasesOnRider) &&
      toGlyphRow(AccountListItem.Cases, texts.cases(), 'folder-open'),
    toGlyphRow(AccountListItem.FleetAgreements, texts.fleetAgreements(), 'car-bus'),
    withPicture(AccountListItem.Help, texts.help(), Images.help),
    withPicture(AccountListItem.Legal, texts.legal(), Images.legal),
    toEnd(AccountListItem.SignOut, texts.signout()),
    toEnd(AccountListItem.Delete, texts.deleteAccount()),
  ].filter((row) => row !== false);
}

const texts = st.screens.account;

const withPicture = (
  id: AccountListItem,
  title: string,
  image: ImageSourcePropType,
): SettingsListRow => ({ id, title, type: SettingsListItemType.List, image });

/** A row that ends the rider's sign-in. */
const toEnd = (id: AccountListItem, title: string): SettingsListRow => ({
  id,
  title,
  type: SettingsListItemType.Action,
  color: colors.red50,
  withHeader: true,
});

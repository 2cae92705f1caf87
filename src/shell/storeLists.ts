import { AnnouncementStore } from '@/app/announcements/AnnouncementStore';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { HostStore } from '@/app/hosts/HostStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { LocationStore } from '@/app/location/LocationStore';
import { HomePath } from '@/app/navigation/HomePath';
import { OnboardingStore } from '@/app/onboarding/OnboardingStore';
import { OpenChargeStore } from '@/app/payments/OpenChargeStore';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { PaymentMethodTypeStore } from '@/app/payments/PaymentMethodTypeStore';
import { PromoStore } from '@/app/payments/PromoStore';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AnswerCache } from '@/app/requests/AnswerCache';
import { OpenBookingStore } from '@/app/rides/OpenBookingStore';
import { RequestInsightsStore } from '@/app/rides/RequestInsightsStore';
import { RequestStore } from '@/app/rides/RequestStore';
import { ServiceStore } from '@/app/services/ServiceStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { FleetAgreementListStore } from '@/screens/account/fleets/FleetAgreementListStore';
import { HomeStores } from '@/screens/home/HomeStores';
import { FarePassStore } from '@/screens/payments/passes/FarePassStore';
import { TicketStore } from '@/screens/payments/tickets/TicketStore';
import { TipPolicyStore } from '@/app/tips/TipPolicyStore';
import { TipStore } from '@/app/tips/TipStore';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';

/** What start-up reads back, what the end of a session empties and what each minute refreshes. */
export function setStoreLists(): void {
  PersistentStoreManager.setStores({
    restored: [
      OnboardingStore,
      HostStore,
      AuthenticatorHelper,
      FavoriteLocationStore,
      PromoStore,
      PaymentMethodStore,
      PaymentMethodTypeStore,
      ServiceStore,
      LocationStore,
      FarePassStore,
      AnnouncementStore,
      RequestStore,
      // Never cleared: they keep apart what belongs to whom.
      OpenChargeStore,
      OpenBookingStore,
    ],
    cleared: [
      AuthenticatorHelper,
      FavoriteLocationStore,
      PromoStore,
      PaymentMethodStore,
      PaymentMethodTypeStore,
      ServiceStore,
      LocationStore,
      FarePassStore,
      RequestStore,
      // After the request store: whatever else a session filled.
      AnnouncementStore,
      { clear: SearchScreenStore.endSession },
      { clear: JourneyStore.endSession },
      TipStore,
      TipPolicyStore,
      RequestInsightsStore,
      TicketStore,
      HomeStores,
      FleetAgreementListStore,
      AnswerCache,
      HomePath,
    ],
  });
  AuthenticatorHelper.setStoreRefreshes([
    ServiceStore.update,
    RequestStore.refreshData,
    () => AnnouncementStore.getAnnouncements(LocationStore.currentLocation),
    FavoriteLocationStore.fetchFavoriteLocations,
    PaymentMethodStore.fetchPaymentMethods,
    PaymentMethodTypeStore.fetchPaymentMethodTypes,
    async () => ServiceStore.judgePaymentMethods(),
  ]);
}

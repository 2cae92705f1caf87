import { observer } from 'mobx-react-lite';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { hasPlace } from '@/app/favorites/hasPlace';
import { LocationStore } from '@/app/location/LocationStore';
import { Pathname } from '@/app/navigation/Pathname';
import { ServiceStore } from '@/app/services/ServiceStore';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { mapFavoriteToAutoSuggestion } from '@/app/suggestions/mapFavoriteToAutoSuggestion';
import { mapPositionToAutoSuggestion } from '@/app/suggestions/mapPositionToAutoSuggestion';
import { st } from '@/app/texts/st';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { SearchFieldType } from '@/screens/search/SearchFieldType';
import type { SearchRouteState } from '@/screens/search/SearchRouteState';
import { SearchScreenStore } from '@/screens/search/SearchScreenStore';
import { usePointValidation } from '@/screens/search/usePointValidation';
import { mapFavoriteTypeToColor } from '@/ui/favorites/mapFavoriteTypeToColor';
import { mapFavoriteTypeToIcon } from '@/ui/favorites/mapFavoriteTypeToIcon';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { usePendingPress } from '@/ui/state/usePendingPress';
import { WebColors } from '@/ui/theme/WebColors';
import { clearUserInputs } from './clearUserInputs';
import { HomeFavIconAction } from './HomeFavIconAction';
import { isNewBookingFlowEnabled } from './isNewBookingFlowEnabled';

interface Props {
  navigateToSearch: (state?: SearchRouteState) => void;
  handleNavigateSetFavoriteLocation: (params: { type: FavoriteLocationType }) => void;
  estimateInputStore: EstimateInputStore;
}

/** The rider's saved places: a press starts a trip there. */
export const HomeFavIconRow = observer(
  ({ navigateToSearch, handleNavigateSetFavoriteLocation, estimateInputStore }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    const { pendingKey, leadOnWith } = usePendingPress();
    const { validatePickupAndDropoff } = usePointValidation(ServiceStore.zonesMap);

    // Rows that change their place or meaning would do so under a finger.
    if (!FavoriteLocationStore.areKnown) return null;

    const confirmPickup = (origin: AutoSuggestion, favorite: FavoriteLocation) => {
      const destination = mapFavoriteToAutoSuggestion(favorite);
      SearchScreenStore.setAutoSuggestion(origin, SearchFieldType.Origin);
      SearchScreenStore.setAutoSuggestion(destination, SearchFieldType.Destination);
      SearchScreenStore.savePreviousOriginDestination();
      const estimateInput = {
        requestedDropoffAddress: favorite.address,
        requestedDropoffLocation: favorite.location,
        requestedPickupLocation: origin.location,
        requestedPickupAddress: null,
        dropoffNotes: favorite.locationNotes,
        requestedDropoffLocationName: favorite.name,
        requestedPickupLocationName: origin.name,
      };
      navigateToScreen(Pathname.RideOptionConfirmOrigin, { state: { estimateInput } });
    };

    const handleSelect = (favorite: FavoriteLocation) => {
      AnalyticsHelper.track(EventName.SelectFavoriteLocation, { name: favorite.name });
      clearUserInputs(estimateInputStore);

      const destinationSuggestion = mapFavoriteToAutoSuggestion(favorite);
      const canLeaveNow = !isNewBookingFlowEnabled() || ServiceStore.isLeaveNowAllowed;
      if (!canLeaveNow) {
        navigateToSearch({ destinationSuggestion });
        return;
      }

      const findStart = async () => {
        const position = await LocationStore.findPosition();
        return position && mapPositionToAutoSuggestion(position, { silent: true });
      };
      void leadOnWith(favorite.id, findStart, (originSuggestion) => {
        if (!originSuggestion?.location) {
          navigateToSearch({ destinationSuggestion, isPositionUnknown: LocationStore.isGranted() });
          return;
        }
        const errors = validatePickupAndDropoff(
          originSuggestion.location,
          favorite.location,
          SearchFieldType.Destination,
        );
        if (errors?.destination) navigateToSearch({ destinationSuggestion, originSuggestion });
        else confirmPickup(originSuggestion, favorite);
      });
    };

    const drawFavorite = (favorite: FavoriteLocation) => (
      <HomeFavIconAction
        key={favorite.id}
        icon={mapFavoriteTypeToIcon(favorite.type)}
        iconColor={mapFavoriteTypeToColor(favorite.type)}
        title={favorite.name || favorite.address || ''}
        subtitle={favorite.address}
        isDisabled={pendingKey !== null}
        isBusy={pendingKey === favorite.id}
        onPress={() => handleSelect(favorite)}
      />
    );
    const drawOwnPlace = (type: FavoriteLocationType, placeholder: string) => {
      const favorites = FavoriteLocationStore.filterByType(type).filter(hasPlace);
      if (favorites.length > 0) return favorites.map(drawFavorite);
      return (
        <HomeFavIconAction
          icon={mapFavoriteTypeToIcon(type)}
          iconColor={mapFavoriteTypeToColor(type)}
          title={placeholder}
          onPress={() => handleNavigateSetFavoriteLocation({ type })}
        />
      );
    };

    return (
      <>
        {drawOwnPlace(FavoriteLocationType.Home, texts.homePlaceHolder())}
        {drawOwnPlace(FavoriteLocationType.Work, texts.workPlaceHolder())}
        {FavoriteLocationStore.otherFavorites.filter(hasPlace).map(drawFavorite)}
        <AddFavoriteButton
          onPress={() => handleNavigateSetFavoriteLocation({ type: FavoriteLocationType.Other })}
        />
      </>
    );
  },
);

const texts = st.screens.favorites;

const AddFavoriteButton = ({ onPress }: { onPress: () => void }) => (
  <HomeFavIconAction
    icon="plus"
    iconColor={WebColors.accentCoolGrayPrimary}
    title={st.components.homeCardWrapper.addFavoriteLocation()}
    onPress={onPress}
    testID="addFavoriteLocation"
  />
);

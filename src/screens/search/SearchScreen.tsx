import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocation } from 'react-router';
import { Pathname } from '@/app/navigation/Pathname';
import { useIsReturning } from '@/ui/navigation/useIsReturning';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';
import { SearchScreenHeader } from './header/SearchScreenHeader';
import { DismissableSearchList } from './list/DismissableSearchList';
import { SearchingPlaceholder } from './list/SearchingPlaceholder';
import { useSpokenFirstPlace } from './list/useSpokenFirstPlace';
import type { SearchRouteState } from './SearchRouteState';
import { TripSearch } from './TripSearch';

interface Props {
  handleFitMapToCoordinate: (latitude: number, longitude: number) => void;
}

/** The rider says where from and where to. */
export const SearchScreen = ({ handleFitMapToCoordinate }: Props) => {
  const navigateToScreen = useNavigateToScreen();
  const state = useLocation().state as SearchRouteState | null;
  const isReturning = useIsReturning();
  const [openedWith] = useState({ state, isReturning });
  const [search] = useState(
    () =>
      new TripSearch({
        moveMapTo: handleFitMapToCoordinate,
        confirmPickup: (estimateInput) =>
          navigateToScreen(Pathname.RideOptionConfirmOrigin, { state: { estimateInput } }),
      }),
  );
  useEffect(() => search.open(openedWith.state, openedWith.isReturning), [search, openedWith]);

  return (
    <View pointerEvents="box-none" style={styles.screen} testID="searchView">
      <Header search={search} handlePressBack={() => navigateToScreen(-1)} />
      <Results search={search} />
    </View>
  );
};

type SearchProps = { search: TripSearch };

const Header = observer(
  ({ search, handlePressBack }: SearchProps & { handlePressBack: () => void }) => (
    <SearchScreenHeader
      isShowingMap={search.isShowingMap}
      setIsShowingMap={search.setIsShowingMap}
      activeDescendantIndex={
        search.list.suggestions[search.activeDescendantIndex] ? search.activeDescendantIndex : -1
      }
      error={search.error}
      handlePressBack={handlePressBack}
      handleSwap={search.handleSwap}
      handleChangeText={search.handleChangeText}
      handleOnFocus={search.handleOnFocus}
      handleKeyPress={search.handleKeyPress}
    />
  ),
);

const Results = observer(({ search }: SearchProps) => {
  const { isShowingMap } = search;
  const { bottom } = useSafeAreaInsets();
  useSpokenFirstPlace(search.typedText, search.list.suggestions[0]);

  return (
    <>
      {(search.isPicking || (isShowingMap && search.isGeocodeBusy)) && (
        <LoadingShimmer style={styles.loadingBar} />
      )}
      {!isShowingMap && search.list.isSearching ? (
        <SearchingPlaceholder />
      ) : (
        <DismissableSearchList
          isOpen={!isShowingMap}
          disabled={search.isConfirmDisabled}
          focusable={false}
          searchSuggestions={search.list.suggestions}
          activeSuggestionIndex={search.activeDescendantIndex}
          coveredBelow={bottom}
          onConfirmMapRegion={search.handleConfirmMapRegion}
          onPressSearchResult={search.handlePressSearchResult}
          onPressSetLocationOnMap={search.handlePressSetLocationOnMap}
        />
      )}
    </>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1 },
  // Over the list, which must not jump when the bar comes and goes.
  loadingBar: { zIndex: 2, marginBottom: -2 },
});

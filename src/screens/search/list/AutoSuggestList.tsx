import { useCallback, useEffect, useRef } from 'react';
import { FlatList, Keyboard, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AutoSuggestType } from '@/app/suggestions/AutoSuggestType';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { NetworkErrorPill } from '@/ui/map-controls/NetworkErrorPill';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { colors } from '@/ui/theme/colors';
import { AutoSuggestListItem } from './AutoSuggestListItem';
import { getRowId } from './getRowId';

interface Props {
  searchSuggestions: readonly AutoSuggestion[];
  /** The row that the arrow keys have reached; -1 for none. */
  activeIndex?: number;
  focusable?: boolean;
  idPrefix?: string;
  style?: StyleProp<ViewStyle>;
  onPressSearchResult: (suggestion: AutoSuggestion) => void;
  onPressSetLocationOnMap: () => void;
}

export const AutoSuggestList = ({
  searchSuggestions,
  activeIndex = -1,
  focusable = true,
  idPrefix,
  style,
  onPressSearchResult,
  onPressSetLocationOnMap,
}: Props) => {
  const list = useRef<FlatList<AutoSuggestion>>(null);
  const hasPredictions = searchSuggestions.some(
    ({ type }) => type === AutoSuggestType.PlacesPrediction,
  );

  useEffect(() => {
    if (activeIndex < 0 || activeIndex >= searchSuggestions.length) return;
    list.current?.scrollToIndex({ index: activeIndex, viewPosition: 0.5, animated: false });
  }, [activeIndex, searchSuggestions]);

  const handlePress = useCallback(
    (suggestion: AutoSuggestion) => {
      if (suggestion.type === AutoSuggestType.SetLocationOnMap) onPressSetLocationOnMap();
      else onPressSearchResult(suggestion);
    },
    [onPressSearchResult, onPressSetLocationOnMap],
  );

  return (
    <FlatList
      ref={list}
      data={searchSuggestions}
      extraData={activeIndex}
      keyExtractor={({ key }) => key}
      renderItem={({ item, index }) => (
        <AutoSuggestListItem
          id={getRowId(index, idPrefix)}
          testID={item.name}
          searchItem={item}
          active={index === activeIndex}
          focusable={focusable}
          onPress={handlePress}
        />
      )}
      // A row that hasn't been drawn yet has no measured place.
      onScrollToIndexFailed={({ index, averageItemLength }) =>
        list.current?.scrollToOffset({ offset: index * averageItemLength, animated: false })
      }
      ListFooterComponent={
        <View style={styles.end}>
          <NetworkErrorPill />
          {hasPredictions && <PredictionsLabel />}
        </View>
      }
      keyboardShouldPersistTaps="handled"
      onScrollBeginDrag={Keyboard.dismiss}
      style={[styles.list, style]}
    />
  );
};

/** Whoever shows the provider's predictions must name it. */
const PredictionsLabel = () => (
  <SvgIconWrapper icon={SvgIcon.GoogleLabel} widthFixed={144} heightFixed={18} />
);

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: colors.white },
  end: { alignItems: 'center', gap: 16, paddingVertical: 24 },
});

import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { lightColors } from '@/ui/theme/lightColors';
import { AutoSuggestList } from './AutoSuggestList';
import { SlidingView } from './SlidingView';

type ListProps = ComponentProps<typeof AutoSuggestList>;
type Props = Pick<
  ListProps,
  'searchSuggestions' | 'focusable' | 'onPressSearchResult' | 'onPressSetLocationOnMap'
> & {
  /** Closed, the list makes room for the map and the button that confirms its centre. */
  isOpen: boolean;
  /** The map's centre can't be confirmed. */
  disabled: boolean;
  activeSuggestionIndex?: number;
  /** How much of its lower end the phone's own bar covers. */
  coveredBelow?: number;
  onConfirmMapRegion: () => void;
};

export const DismissableSearchList = ({
  isOpen,
  disabled,
  activeSuggestionIndex,
  coveredBelow = 0,
  onConfirmMapRegion,
  ...listProps
}: Props) => {
  const [height, setHeight] = useState(0);

  return (
    <View
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
      style={styles.area}
    >
      {height > 0 ? (
        <SlidingView isOpen={isOpen} height={height}>
          {isOpen && <AutoSuggestList {...listProps} activeIndex={activeSuggestionIndex} />}
        </SlidingView>
      ) : (
        isOpen && <View style={styles.unmeasured} />
      )}
      {!isOpen && (
        <ConfirmMapRegionButton
          disabled={disabled}
          coveredBelow={coveredBelow}
          onPress={onConfirmMapRegion}
        />
      )}
    </View>
  );
};

const ConfirmMapRegionButton = ({
  coveredBelow,
  ...props
}: Pick<ComponentProps<typeof PrimaryButton>, 'disabled' | 'onPress'> & {
  coveredBelow: number;
}) => (
  <View style={[styles.button, { bottom: 30 + coveredBelow }]}>
    <PrimaryButton {...props} title={st.common.buttonConfirm()} paddingHorizontal />
  </View>
);

const styles = StyleSheet.create({
  area: { flex: 1, overflow: 'hidden' },
  unmeasured: { flex: 1, backgroundColor: lightColors.backgroundPrimary },
  button: { position: 'absolute', width: '100%' },
});

import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { st } from '@/app/texts/st';
import { FieldError } from '@/ui/fields/FieldError';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { BackButton } from '@/ui/navigation/BackButton';
import { colors } from '@/ui/theme/colors';
import { TimelineDash } from '@/ui/timeline/TimelineDash';
import { getRowId } from '../list/getRowId';
import type { LocationFieldErrors } from '../LocationFieldErrors';
import { SearchFieldType } from '../SearchFieldType';
import { SearchScreenStore } from '../SearchScreenStore';
import { SearchLocationInput } from './SearchLocationInput';
import { Spacer } from './Spacer';
import { SwapButton } from './SwapButton';

const { Origin, Destination } = SearchFieldType;
const texts = st.screens.search;

type InputProps = ComponentProps<typeof SearchLocationInput>;
type Props = Pick<InputProps, 'handleChangeText' | 'handleOnFocus' | 'handleKeyPress'> & {
  isShowingMap: boolean;
  setIsShowingMap: (isShowingMap: boolean) => void;
  /** The row that the arrow keys have reached. */
  activeDescendantIndex?: number;
  error: LocationFieldErrors | null;
  handlePressBack: () => void;
  handleSwap: (isShowingMap: boolean) => void;
};

/** Where from and where to. */
export const SearchScreenHeader = observer(
  ({
    isShowingMap,
    setIsShowingMap,
    activeDescendantIndex = -1,
    error,
    handlePressBack,
    handleSwap,
    handleChangeText,
    handleOnFocus,
    handleKeyPress,
  }: Props) => {
    const { top } = useSafeAreaInsets();
    const { currentSearchFieldType } = SearchScreenStore;
    const shownErrors = getShownErrors(error, currentSearchFieldType);

    const getInputProps = (type: SearchFieldType) => {
      const selected = type === currentSearchFieldType;
      return {
        fieldType: type,
        selected,
        value: SearchScreenStore.getSearchTerm(type),
        error: error?.[type],
        ariaActivedescendant:
          selected && activeDescendantIndex >= 0 ? getRowId(activeDescendantIndex) : undefined,
        handleChangeText,
        handleOnFocus,
        handleKeyPress,
        handleOnPress: () => setIsShowingMap(false),
      };
    };

    return (
      <View style={[styles.header, { paddingTop: top + 8 }]}>
        <View style={styles.row}>
          <Spacer horizontal size={8} />
          <BackButton
            flat
            square
            size={20}
            onPress={handlePressBack}
            containerStyles={styles.back}
          />
          <Spacer horizontal size={8} />
          <View aria-hidden style={styles.marks}>
            <FontAwesomeIconWrapper icon="circle" size={8} color={colors.textDark} />
            <TimelineDash />
            <Spacer size={8} />
            <FontAwesomeIconWrapper icon="square" size={8} color={colors.textDark} />
          </View>
          <Spacer horizontal size={8} />
          <View style={styles.inputs}>
            <OriginInput {...getInputProps(Origin)} />
            <FieldError touched error={shownErrors.origin} />
            <Spacer size={8} />
            <DestinationInput {...getInputProps(Destination)} />
          </View>
          <Spacer horizontal size={8} />
          <SwapButton onPress={() => handleSwap(isShowingMap)} />
          <Spacer horizontal size={8} />
        </View>
        <View style={styles.destinationError}>
          <FieldError touched error={shownErrors.destination} />
        </View>
      </View>
    );
  },
);

const OriginInput = (props: InputProps) => (
  <SearchLocationInput
    {...props}
    placeholder={texts.whereFrom()}
    accessibilityLabel={texts.whereFrom()}
    testID="searchStart"
  />
);

const DestinationInput = (props: InputProps) => (
  <SearchLocationInput
    {...props}
    placeholder={texts.whereTo()}
    accessibilityLabel={texts.whereTo()}
    testID="searchDestination"
  />
);

/** One text at a time: with both fields wrong, that of the field being edited. */
function getShownErrors(error: LocationFieldErrors | null, current: SearchFieldType | null) {
  const { origin, destination } = error ?? {};
  const areBothWrong = !!origin && !!destination;
  return {
    origin: (!areBothWrong || current === Origin) && origin ? origin : undefined,
    destination:
      (!areBothWrong || current === Destination) && destination ? destination : undefined,
  };
}

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    paddingBottom: 8,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.gray50,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { width: 'auto', marginTop: 0, marginLeft: 0, marginBottom: 0 },
  // Each mark stands beside the middle of its field.
  marks: { alignSelf: 'stretch', alignItems: 'center', paddingVertical: 20 },
  inputs: { flex: 1, minWidth: 0 },
  destinationError: { marginLeft: 75, marginRight: 50 },
});

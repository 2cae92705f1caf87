import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { mapFavoriteTypeToIcon } from '@/ui/favorites/mapFavoriteTypeToIcon';
import { InputLabel } from '@/ui/fields/InputLabel';
import { FavoriteTypeIconButton } from './FavoriteTypeIconButton';

interface Props {
  selected?: FavoriteLocationType;
  onPress: (type: FavoriteLocationType) => void;
  customStyles?: StyleProp<ViewStyle>;
}

/** The kind of a favourite place, chosen by its glyph. */
export const FavoriteTypeSelector = ({ selected, onPress, customStyles }: Props) => (
  <View style={customStyles}>
    <InputLabel>{texts.iconSelectionLabel()}</InputLabel>
    <View
      role="radiogroup"
      aria-label={texts.iconSelectionLabel()}
      testID="favoriteIcons"
      style={styles.icons}
    >
      {Object.values(FavoriteLocationType).map((type) => (
        <FavoriteTypeIconButton
          key={type}
          icon={mapFavoriteTypeToIcon(type)}
          active={type === selected}
          label={LABELS[type]()}
          onPress={() => onPress(type)}
        />
      ))}
    </View>
  </View>
);

const texts = st.screens.favorites;

const LABELS: Record<FavoriteLocationType, () => string> = {
  [FavoriteLocationType.Home]: texts.homeIconLabel,
  [FavoriteLocationType.Work]: texts.workIconLabel,
  [FavoriteLocationType.Community]: texts.communityIconLabel,
  [FavoriteLocationType.Subway]: texts.subwayIconLabel,
  [FavoriteLocationType.Heart]: texts.heartIconLabel,
  [FavoriteLocationType.Gym]: texts.gymIconLabel,
  [FavoriteLocationType.Restaurant]: texts.restaurantIconLabel,
  [FavoriteLocationType.Child]: texts.childIconLabel,
  [FavoriteLocationType.School]: texts.schoolIconLabel,
  [FavoriteLocationType.Other]: texts.otherIconLabel,
};

const styles = StyleSheet.create({ icons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } });

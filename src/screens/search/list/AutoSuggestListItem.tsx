import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { browserProps } from '@/device/browserProps';
import { IconCircle } from '@/ui/lists/IconCircle';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { AutoSuggestHelper } from '../AutoSuggestHelper';
import { getDetails } from './getDetails';

interface Props {
  searchItem: AutoSuggestion;
  /** The arrow keys have reached it. */
  active: boolean;
  focusable: boolean;
  id: string;
  testID: string;
  onPress: (suggestion: AutoSuggestion) => void;
}

export const AutoSuggestListItem = memo(
  ({ searchItem, active, focusable, id, testID, onPress }: Props) => {
    const labelId = `${id}-label`;
    const details = getDetails(searchItem);

    return (
      <TouchableListItemWrapper
        testPropertiesKey={testID}
        {...browserProps({ focusable })}
        onPress={() => onPress(searchItem)}
        style={[styles.touchable, active && styles.active]}
      >
        <View id={id} aria-labelledby={labelId} style={styles.row}>
          <IconCircle
            icon={AutoSuggestHelper.getIconForAutoSuggestType(searchItem)}
            backgroundColor={AutoSuggestHelper.getColorForAutoSuggestType(searchItem)}
          />
          <View id={labelId} style={styles.texts}>
            <Text s14>{searchItem.name}</Text>
            {!!details && (
              <Text s12 color="textSecondary">
                {details}
              </Text>
            )}
          </View>
        </View>
      </TouchableListItemWrapper>
    );
  },
);
AutoSuggestListItem.displayName = 'AutoSuggestListItem';

const styles = StyleSheet.create({
  touchable: {
    minHeight: 70,
    justifyContent: 'center',
    paddingVertical: 18,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray2,
  },
  active: {
    paddingLeft: 11,
    borderLeftWidth: 4,
    borderLeftColor: colors.blue50,
    backgroundColor: colors.blue10,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  texts: { flex: 1 },
});

import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/ui/icons/GlyphName';
import { Images } from '@/ui/pictures/Images';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { IconCircle } from './IconCircle';

export interface ListItem {
  id: string;
  title: string;
  subtitle?: string;
  titleIcon?: GlyphName;
  iconColor?: string;
  titleColor?: string;
  onPress?: () => void;
}

interface Props {
  data: ListItem;
  /** Refuses presses, and shows a spinner if the row is the selected one. */
  loading?: boolean;
  selected?: boolean;
  testID?: string;
}

export const ListViewItem = ({ data, loading = false, selected = false, testID }: Props) => (
  <TouchableListItemWrapper
    testPropertiesKey={testID}
    disabled={loading}
    aria-busy={loading && selected}
    onPress={() => data.onPress?.()}
    style={styles.row}
  >
    <View style={styles.badge}>
      {data.titleIcon && (
        <IconCircle
          icon={data.titleIcon}
          size={36}
          backgroundColor={data.iconColor ?? colors.darkGrayBlue}
        />
      )}
    </View>
    <View style={styles.texts}>
      <Text s18 style={!!data.titleColor && { color: data.titleColor }}>
        {data.title}
      </Text>
      {!!data.subtitle && <Text variant="smSecondary">{data.subtitle}</Text>}
    </View>
    {loading && selected && <ActivityIndicator color={colors.black} testID="loading" />}
    <Image aria-hidden source={Images.rightArrow} style={styles.arrow} />
  </TouchableListItemWrapper>
);

const styles = StyleSheet.create({
  row: {
    minHeight: 70,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    backgroundColor: colors.white,
  },
  badge: { marginHorizontal: 20 },
  texts: { flex: 1 },
  arrow: { marginHorizontal: 15 },
});

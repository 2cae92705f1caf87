import { ActivityIndicator, Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { SettingsRowFrame } from './SettingsRowFrame';

interface Props {
  id: string;
  title: string;
  subTitle?: string;
  withHeader?: boolean;
  onPressItem: (id: string) => unknown;
  loading?: boolean;
  logo?: ImageSourcePropType;
  isTestOnly?: boolean;
  testID?: string;
}

export const LOGO_ITEM_HEIGHT = 70;

/** A row with an organisation's name and logo. */
export const OrganizationItem = ({
  id,
  title,
  subTitle,
  withHeader,
  onPressItem,
  loading = false,
  logo,
  isTestOnly = false,
  testID = title,
}: Props) => {
  const hasLargeTexts = textScale.useTextScale() > 1;

  return (
    <SettingsRowFrame
      withHeader={withHeader}
      disabled={loading}
      isBusy={loading}
      onPress={() => onPressItem(id)}
      style={styles.row}
      testID={testID}
    >
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <Text variant="title" flexShrink1 numberOfLines={hasLargeTexts ? undefined : 2}>
            {title}
          </Text>
          {isTestOnly && (
            <View style={styles.testLabel}>
              <Text s14 fontBold>
                {st.components.organizationItem.testLabel()}
              </Text>
            </View>
          )}
        </View>
        {!!subTitle && <Text variant="smSecondary">{subTitle}</Text>}
      </View>
      <View style={styles.logo}>
        {loading ? (
          <ActivityIndicator color={lightColors.spinner} />
        ) : (
          logo && <Image source={logo} style={styles.picture} resizeMode="contain" />
        )}
      </View>
    </SettingsRowFrame>
  );
};

const LOGO_SIZE = 56;

const styles = StyleSheet.create({
  row: { minHeight: LOGO_ITEM_HEIGHT },
  texts: { flex: 1, marginLeft: 16, paddingVertical: 12 },
  titleRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  testLabel: {
    minWidth: 52,
    minHeight: 28,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.borderColor,
  },
  logo: {
    width: LOGO_SIZE,
    height: LOGO_SIZE,
    margin: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  picture: { width: LOGO_SIZE, height: LOGO_SIZE, borderRadius: LOGO_SIZE / 2 },
});

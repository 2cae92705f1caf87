import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import type { NoParams } from '@/app/navigation/NoParams';
import { ScreenName } from '@/app/navigation/ScreenName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { listCounts } from '@/app/rides/listCounts';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { SettingsList } from '@/ui/settings/SettingsList';
import { Text } from '@/ui/text/Text';
import { withGlyph } from '../withGlyph';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.DefaultTripPreferences]: NoParams;
    }
  }
}

const RIDERS = 'Riders';
const ACCESSIBILITY_FEATURES = 'AccessibilityFeatures';

/** Who and what every new booking starts with. */
export const DefaultTripPreferences = observer(() => {
  const navigation = useNavigation();
  const { defaultRiders, defaultAccessibilityFeatures } = AuthenticatorHelper.rider ?? {};

  return (
    <SettingsList
      data={[
        {
          id: RIDERS,
          ...withGlyph(texts.riders(), 'user-plus'),
          subTitle: listCounts(defaultRiders ?? [], RequestHelper.riderTypeToString),
        },
        {
          id: ACCESSIBILITY_FEATURES,
          ...withGlyph(texts.accessibilityFeatures(), 'wheelchair'),
          subTitle: listCounts(
            defaultAccessibilityFeatures ?? [],
            RequestHelper.accessibilityTypeToString,
          ),
        },
      ]}
      onPressItem={(id) =>
        navigation.navigate(
          id === RIDERS
            ? ScreenName.EditDefaultRiderOptions
            : ScreenName.EditDefaultAccessibilityOptions,
        )
      }
      listHeaderComponent={
        <View style={styles.description}>
          <Text>{texts.description()}</Text>
        </View>
      }
    />
  );
});

const texts = st.screens.defaultTripPreferences;

const styles = StyleSheet.create({ description: { padding: 16 } });

import { useNavigation, useRoute } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import type { ReviewParams } from '../review/ReviewParams';
import { TipScreen } from './TipScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddCustomTip]: ReviewParams & { tipAmount: number };
    }
  }
}

/** Shows the rider's own amount before it is sent. */
export const AddCustomTip = () => {
  const navigation = useNavigation();
  const { tipAmount, ...params } = useRoute<RouteOf<typeof ScreenName.AddCustomTip>>().params;
  const { request } = params;

  return (
    <TipScreen request={request} tipAmount={tipAmount}>
      <View style={styles.amount}>
        <Text s24 fontBold>
          {CurrencyHelper.format(tipAmount, request.fare.currency)}
        </Text>
        <TouchableOpacity
          accessibilityRole="button"
          aria-label={st.common.buttonCancel()}
          onPress={() => navigation.navigate(ScreenName.AddTip, params)}
          style={styles.cross}
        >
          <FontAwesomeIconWrapper icon="xmark" size={20} color={lightColors.textPrimary} />
        </TouchableOpacity>
      </View>
    </TipScreen>
  );
};

const styles = StyleSheet.create({
  amount: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingLeft: 24,
    borderRadius: 8,
    backgroundColor: colors.blue20,
  },
  cross: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
});

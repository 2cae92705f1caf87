import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { textScale } from '@/device/textScale';
import { EmissionsDetailsHelper } from '@/app/rides/EmissionsDetailsHelper';
import { RequestInsightsStore } from '@/app/rides/RequestInsightsStore';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Divider } from '@/ui/lists/Divider';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import type { EmissionsDetailsParams } from './EmissionsDetails';

interface Props {
  request: Pick<Request, 'id' | 'travelDistance'>;
  handleNavigateEmissionDetails: (params: EmissionsDetailsParams) => void;
}

/** What a past ride saved, if that is known. */
export const TripEmissions = observer(({ request, handleNavigateEmissionDetails }: Props) => {
  const diameter = 32 * textScale.useTextScale();
  const requestInsights = RequestInsightsStore.getInsightsFromMap(request.id);
  if (!EmissionsDetailsHelper.isEmissionsDataValid(requestInsights)) return null;

  const savings = EmissionsDetailsHelper.getEmissionsSavingPercentage(requestInsights);
  return (
    <>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={() =>
          handleNavigateEmissionDetails({ travelDistance: request.travelDistance, requestInsights })
        }
        style={styles.row}
      >
        <View
          style={[styles.circle, { width: diameter, height: diameter, borderRadius: diameter / 2 }]}
        >
          <FontAwesomeIconWrapper icon="leaf" color={colors.white} scaleWithFont />
        </View>
        <Text variant="secondary" flex1>
          {st.components.emissions.emissionSavingsMessage({ savings })}
        </Text>
        <Image aria-hidden source={Images.rightArrow} tintColor={colors.gray90} />
      </TouchableOpacity>
      <Divider space={16} />
    </>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: 16 },
  circle: { alignItems: 'center', justifyContent: 'center', backgroundColor: colors.green50 },
});

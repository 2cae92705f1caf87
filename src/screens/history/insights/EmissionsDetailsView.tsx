import { ScrollView, StyleSheet, View } from 'react-native';
import { EmissionsDetailsHelper, MAX_GRAPH_HEIGHT } from '@/app/rides/EmissionsDetailsHelper';
import { st } from '@/app/texts/st';
import { Distance } from '@/domain/Distance';
import { UnitsOfDistance } from '@/domain/enumerations/UnitsOfDistance';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import type { EmissionsDetailsParams } from './EmissionsDetails';

const texts = st.screens.emissionsDetails;

export const EmissionsDetailsView = ({
  requestInsights,
  travelDistance,
}: EmissionsDetailsParams) => {
  const { baselineCarbonEmissions, requestCarbonEmissions, totalCarbonEmissions } = requestInsights;
  const savings = EmissionsDetailsHelper.getEmissionsSavingPercentage(requestInsights);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <View style={styles.bars}>
        <Bar
          height={EmissionsDetailsHelper.getRiderGraphHeight(requestInsights)}
          color={lightColors.positivePrimary}
          emissions={requestCarbonEmissions}
          label={texts.yourTrip()}
        />
        <Bar
          height={MAX_GRAPH_HEIGHT}
          color={colors.blueAlt30}
          emissions={baselineCarbonEmissions}
          label={texts.gasVehicle()}
        />
      </View>
      <Text variant="header">
        {texts.emissionsYouProduced()}
        <Text variant="header" color="positivePrimary">
          {texts.emissionsPercentSaved({ savings })}
        </Text>
        {texts.emissionsDetailsHeaderExplanation()}
      </Text>
      <Text variant="secondary">{texts.emissionsReductionMessage()}</Text>
      {!!travelDistance && (
        <Text variant="secondary">
          {texts.emissionsReductionValues({
            distance: Distance.buildFromMeters(travelDistance).toRoundedDistance(
              UnitsOfDistance.Kilometer,
              1,
            ),
            totalEmissions: totalCarbonEmissions,
            riderEmissions: requestCarbonEmissions,
          })}
        </Text>
      )}
    </ScrollView>
  );
};

interface BarProps {
  height: number;
  color: string;
  emissions: number;
  label: string;
}

const Bar = ({ height, color, emissions, label }: BarProps) => (
  <View accessible style={styles.column}>
    <View style={[styles.bar, { height, backgroundColor: color }]} />
    <Text s14 fontBold textCenter>
      {texts.gramsEmitted({ emissions })}
    </Text>
    <Text variant="smSecondary" textCenter>
      {label}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, paddingHorizontal: 16, paddingBottom: 16 },
  bars: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'center',
    gap: 24,
    marginTop: 40,
    marginBottom: 24,
    paddingHorizontal: 16,
  },
  column: { width: 115, alignItems: 'center' },
  bar: { width: 115, marginBottom: 8, borderRadius: 8 },
});

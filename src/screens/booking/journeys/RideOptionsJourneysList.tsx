import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { EventName } from '@/app/analytics/EventName';
import { JourneyTypeMixpanel } from '@/app/analytics/JourneyTypeMixpanel';
import type { EstimateInput } from '@/app/booking/EstimateInput';
import type { EstimateStore } from '@/app/booking/EstimateStore';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { st } from '@/app/texts/st';
import type { Journey } from '@/domain/records/Journey';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { colors } from '@/ui/theme/colors';
import type { RideOptionsHub } from '../options/RideOptionsLoader';
import { SectionTitle } from '../options/SectionTitle';
import { getPressInDelay, isMultimodalEnabled } from '../RideOptionsHelpers';
import { describeJourney } from './describeJourney';
import { JourneyEstimate } from './JourneyEstimate';
import { JourneyEstimateVariant } from './JourneyEstimateVariant';
import { trackRideOption } from '../options/trackRideOption';

interface Props {
  hub: Pick<RideOptionsHub, 'selectedRideOptionId' | 'chooseRideOption'>;
  estimateStore: EstimateStore;
  estimateInput: EstimateInput;
  showSectionTitles: boolean;
  accessibilityLabel: string;
}

const texts = st.components.rideOptionsCard;

/** Trips over several modes: first those with a ride, then those by bus or train, then the walk. */
export const RideOptionsJourneysList = observer(
  ({ hub, estimateStore, estimateInput, showSectionTitles, accessibilityLabel }: Props) => {
    const { journeyEstimates, mixedJourneys, transitJourneys, walkingOnlyJourney } = JourneyStore;
    if (!isMultimodalEnabled() || !journeyEstimates?.length) return null;

    const handleSelectJourney = (id: string, type: JourneyTypeMixpanel) => {
      hub.chooseRideOption(id);
      const estimateId = estimateStore.getSelectedEstimate(id)?.id ?? null;
      trackRideOption(EventName.SelectService, estimateInput, null, null, type, estimateId);
    };

    const sections = [
      { title: texts.mixedOptions, journeys: mixedJourneys, type: JourneyTypeMixpanel.Mixed },
      { title: texts.transitOptions, journeys: transitJourneys, type: JourneyTypeMixpanel.Fixed },
      {
        title: texts.otherOptions,
        journeys: walkingOnlyJourney,
        type: JourneyTypeMixpanel.WalkingOnly,
      },
    ];
    return sections
      .filter(({ journeys }) => journeys.length > 0)
      .map(({ title, journeys, type }) => (
        <View key={type} role="radiogroup" aria-label={accessibilityLabel}>
          {showSectionTitles && <SectionTitle title={title()} />}
          {journeys.map((journey) => (
            <JourneyRow
              key={journey.id}
              journey={journey}
              selected={journey.id === hub.selectedRideOptionId}
              onPress={() => handleSelectJourney(journey.id, type)}
            />
          ))}
        </View>
      ));
  },
);

interface RowProps {
  journey: Journey;
  selected: boolean;
  onPress: () => void;
}

const JourneyRow = observer(({ journey, selected, onPress }: RowProps) => (
  <TouchableListItemWrapper
    accessibilityRole="radio"
    aria-checked={selected}
    aria-label={describeJourney(journey)}
    delayPressIn={getPressInDelay()}
    onPress={onPress}
    testPropertiesKey={journey.id}
    style={[styles.row, selected && styles.selected]}
  >
    {/* The row says it all: its tags would be stops of their own. */}
    <View aria-hidden>
      <JourneyEstimate journey={journey} variant={JourneyEstimateVariant.OPTION} />
    </View>
  </TouchableListItemWrapper>
));

const styles = StyleSheet.create({
  row: {
    padding: 16,
    paddingLeft: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.borderGray,
    borderLeftWidth: 4,
    borderLeftColor: colors.white,
  },
  selected: { borderLeftColor: colors.blue50, backgroundColor: colors.blue10 },
});

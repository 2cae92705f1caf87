/*
 * Draws the reasons a rider can choose from as a group of radio buttons. The selection belongs to
 * the parent, which passes it in and hears of each press, so at most one tag is active.
 */
import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { RequestCancellationTagButton } from './RequestCancellationTagButton';

/**
 * Drawn in this order. NoShow has a text in the tag button, too, but is not offered here.
 */
const REASONS = [
  RequestCancellationReason.AlternativeMethod,
  RequestCancellationReason.LateDriver,
  RequestCancellationReason.ScheduleChange,
  RequestCancellationReason.Other,
] as const;

interface Props {
  /**
   * Null while no reason is chosen.
   */
  selectedReason: RequestCancellationReason | null;
  /** Null: the rider took the reason back. */
  onReasonChange: (reason: RequestCancellationReason | null) => void;
}

/**
 * Pressing the active tag hands null to the parent, pressing another hands over that tag's reason.
 */
export const ReasonTags = ({ selectedReason, onReasonChange }: Props) => (
  <View
    role="radiogroup"
    aria-label={st.screens.requestCancellation.description()}
    style={styles.tags}
  >
    {REASONS.map((reason) => (
      <View key={reason} testID={`cancellationReason-${reason}`} style={styles.tag}>
        <RequestCancellationTagButton
          reason={reason}
          active={reason === selectedReason}
          onPress={() => onReasonChange(reason === selectedReason ? null : reason)}
        />
      </View>
    ))}
  </View>
);

/**
 * Tags wrap onto further rows. The limit keeps one with a long text from growing wider than the
 * group.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 8 },
  tag: { maxWidth: '100%' },
});

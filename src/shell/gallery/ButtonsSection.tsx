import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { SecondaryButton } from '@/ui/buttons/SecondaryButton';
import { SegmentControl } from '@/ui/buttons/SegmentControl';
import { LoadingShimmer } from '@/ui/state/LoadingShimmer';

const SEGMENTS = [
  { key: 'now', label: 'Leave now' },
  { key: 'leave', label: 'Leave at' },
  { key: 'arrive', label: 'Arrive by' },
];

export const ButtonsSection = () => {
  const [segment, setSegment] = useState(1);

  return (
    <View style={styles.column}>
      <PrimaryButton title="Done" hint="Closes the page" />
      <PrimaryButton title="Confirm pickup location" subtitle="Arrives at 9:05 AM" shadow />
      <PrimaryButton title="Disabled" disabled />
      <PrimaryButton title="At work" loading />
      <SecondaryButton title="Cancel" />
      <SecondaryButton title="At work" loading />
      <PrimaryButton title="A title that is a good deal longer than its button" />
      <PrimaryButton title="Benachrichtigungseinstellungen" />
      <LoadingShimmer />
      <SegmentControl segments={SEGMENTS} currentIndex={segment} onChange={setSegment} />
      <SegmentControl
        segments={SEGMENTS.slice(0, 2)}
        currentIndex={Math.min(segment, 1)}
        onChange={setSegment}
      />
      <ButtonWrapper styles={styles.bar}>
        <PrimaryButton title="Book" />
      </ButtonWrapper>
    </View>
  );
};

const styles = StyleSheet.create({ column: { gap: 16 }, bar: { marginHorizontal: -16 } });

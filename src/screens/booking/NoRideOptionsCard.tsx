import { useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { st } from '@/app/texts/st';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';

const texts = st.components.noRideOptionsCard;

interface Props {
  title?: string;
  errorMessage?: string;
  estimateId?: string | null;
  style?: StyleProp<ViewStyle>;
}

/** Tells that no ride was found, and why. */
export const NoRideOptionsCard = ({
  title = texts.title(),
  errorMessage = texts.info(),
  estimateId,
  style = styles.apart,
}: Props) => {
  const text = useReadingStart();
  const shown = useRef({ error: errorMessage, estimateId });
  useEffect(() => AnalyticsHelper.track(EventName.SelectServiceError, shown.current), []);

  return (
    <View style={[styles.card, style]}>
      <Text ref={text} fontBold textCenter mt16 mb4>
        {title}
      </Text>
      <Text variant="secondary" textCenter style={styles.message}>
        {errorMessage}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  apart: { marginTop: 16 },
  card: { alignItems: 'center' },
  message: { paddingHorizontal: 30, paddingBottom: 30 },
});

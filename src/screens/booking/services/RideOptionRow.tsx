import type { ReactNode } from 'react';
import { type AccessibilityRole, StyleSheet, View } from 'react-native';
import { accessibilityDescription } from '@/device/accessibilityDescription';
import { textScale } from '@/device/textScale';
import { TouchableListItemWrapper } from '@/ui/settings/TouchableListItemWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { getPressInDelay } from '../RideOptionsHelpers';

/** What the list around the rows tells screen readers about each. */
export interface RideOptionRowLabels {
  accessibilityLabel?: string;
  accessibilityHint?: string;
  accessibilityRole?: AccessibilityRole;
}

interface Props extends RideOptionRowLabels {
  testID: string;
  picture: ReactNode;
  name: string;
  subtitle: ReactNode;
  price: ReactNode;
  selected: boolean;
  disabled?: boolean;
  onPress: () => void;
}

/** One ride option: whose it is, when it comes and what it costs. */
export const RideOptionRow = ({
  testID,
  picture,
  name,
  subtitle,
  price,
  selected,
  disabled = false,
  onPress,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole,
}: Props) => {
  // Beside large texts there is no room for a price.
  const isStacked = textScale.useTextScale() > 1.2;

  return (
    <TouchableListItemWrapper
      accessibilityRole={accessibilityRole}
      aria-label={accessibilityLabel}
      aria-checked={selected}
      {...accessibilityDescription({ hint: accessibilityHint })}
      disabled={disabled}
      delayPressIn={getPressInDelay()}
      onPress={onPress}
      testPropertiesKey={testID}
      style={[styles.row, selected && styles.selected]}
    >
      {picture}
      <View style={styles.texts}>
        <Text w600 variant={disabled ? 'disabled' : 'default'}>
          {name}
        </Text>
        {subtitle}
        {isStacked && <View style={styles.priceBelow}>{price}</View>}
      </View>
      {!isStacked && price}
    </TouchableListItemWrapper>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 76,
    paddingVertical: 12,
    paddingLeft: 12,
    paddingRight: 16,
    borderLeftWidth: 4,
    borderLeftColor: 'transparent',
  },
  selected: { borderLeftColor: colors.blue50, backgroundColor: colors.blue10 },
  texts: { flex: 1, gap: 4 },
  priceBelow: { alignItems: 'flex-start' },
});

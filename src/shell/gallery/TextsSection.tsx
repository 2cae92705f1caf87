import { View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { type TextVariant, variants } from '@/ui/text/variants';
import { lightColors } from '@/ui/theme/lightColors';

export const TextsSection = () =>
  (Object.keys(variants) as TextVariant[]).map((variant) => (
    <View
      key={variant}
      style={
        variant.toLowerCase().includes('inverted') && { backgroundColor: lightColors.textPrimary }
      }
    >
      <Text variant={variant} mb8>
        {variant}: your ride arrives at 9:05
      </Text>
    </View>
  ));

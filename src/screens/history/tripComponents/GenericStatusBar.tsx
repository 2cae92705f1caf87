import { StyleSheet, View } from 'react-native';
import { FontAwesomeIconWrapper, type IconProps } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';

interface Props {
  icon: IconProps['icon'];
  /** The glyph and the text have this colour. */
  color: string;
  backgroundColor: string;
  text: string;
}

/** A bar across the screen that tells how a trip stands. */
export const GenericStatusBar = ({ icon, color, backgroundColor, text }: Props) => (
  <View style={[styles.bar, { backgroundColor }]}>
    <FontAwesomeIconWrapper icon={icon} color={color} scaleWithFont />
    <Text flex1 style={{ color }}>
      {text}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 14,
  },
});

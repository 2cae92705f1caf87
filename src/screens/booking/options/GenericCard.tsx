import type { ComponentProps } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { BaseCard } from '@/ui/lists/BaseCard';
import { useReadingStart } from '@/ui/navigation/useReadingStart';
import { Text } from '@/ui/text/Text';

interface Props {
  /** A picture or a glyph. */
  image?: ImageSourcePropType;
  icon?: {
    file: ComponentProps<typeof FontAwesomeIconWrapper>['icon'];
    size: number;
    color: string;
  };
  message: string;
  overrideCardStyles?: StyleProp<ViewStyle>;
}

/** Tells one thing in place of what would stand there. */
export const GenericCard = ({ image, icon, message, overrideCardStyles }: Props) => (
  <BaseCard containerStyle={overrideCardStyles}>
    <View style={styles.content}>
      {image && !icon && (
        <Image aria-hidden source={image} resizeMode="contain" style={styles.picture} />
      )}
      {icon && !image && (
        <FontAwesomeIconWrapper
          icon={icon.file}
          size={icon.size}
          color={icon.color}
          style={[styles.picture, styles.glyph]}
        />
      )}
      <Text ref={useReadingStart()} textCenter style={styles.message}>
        {message}
      </Text>
    </View>
  </BaseCard>
);

const styles = StyleSheet.create({
  content: { alignItems: 'center' },
  picture: { width: 50, height: 60, marginTop: 20 },
  glyph: { alignItems: 'center', justifyContent: 'center' },
  message: { padding: 30, paddingTop: 10 },
});

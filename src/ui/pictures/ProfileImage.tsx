import { Image, type ImageSourcePropType, View } from 'react-native';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { hash } from './hash';
import { Images } from './Images';

interface Props {
  user: { photoUrl?: string | null; firstName?: string | null; lastName?: string | null };
  /** Takes the place of photo and initials. */
  icon?: ImageSourcePropType;
  height?: number;
}

/** The round picture of a rider or driver: the photo, else the initials, else a figure. */
export const ProfileImage = ({ user, icon, height }: Props) => {
  const { photoUrl, firstName, lastName } = user;
  const diameter = height ?? 52;
  const fontSize = height ? 0.35 * height : 20;
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };

  if (photoUrl && !icon) {
    return (
      <Image key={hash(photoUrl)} source={{ uri: photoUrl }} resizeMode="cover" style={circle} />
    );
  }
  return (
    <View aria-hidden style={[circle, PLATE]}>
      {icon || !firstName ? (
        <Image source={icon ?? Images.user} tintColor={colors.gray1} />
      ) : (
        <Text
          allowFontScaling={false}
          style={{ color: colors.gray1, fontSize, lineHeight: 1.2 * fontSize }}
        >
          {firstName.charAt(0) + (lastName ?? '').charAt(0)}
        </Text>
      )}
    </View>
  );
};

const PLATE = {
  alignItems: 'center',
  justifyContent: 'center',
  backgroundColor: '#DCDCDC',
} as const;

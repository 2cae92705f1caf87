import type { PropsWithChildren } from 'react';
import { View } from 'react-native';
import { st } from '@/app/texts/st';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

type Props = PropsWithChildren<{
  provider?: string;
  serviceName?: string;
  heading?: string;
  description?: string;
}>;

const texts = st.components.requestCard.aboutRide;

/** Names the outside provider that runs the ride. */
export const AboutRide = ({
  provider = '',
  serviceName = '',
  heading = texts.heading(),
  description = texts.description({ provider, serviceName }),
  children,
}: Props) => (
  <View>
    <Text s14 w700 upper mb10 accessibilityRole="header" style={{ color: colors.gray70 }}>
      {heading}
    </Text>
    <Text w400>{description}</Text>
    {children}
  </View>
);

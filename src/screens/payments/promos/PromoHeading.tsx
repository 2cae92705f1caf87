import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { st } from '@/app/texts/st';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { getLargestScale } from '@/ui/text/getLargestScale';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  /** Empty for a referral. */
  promoDescription: string;
}

/** The sign, and the space around it and the card. */
const ROOM_BESIDE_TITLE = 122;

export const PromoHeading = ({ promoDescription }: Props) => {
  const title = promoDescription || st.screens.listPromoScreen.referralTitle();
  const width = useWindowDimensions().width - ROOM_BESIDE_TITLE;
  return (
    <View style={styles.heading}>
      <FontAwesomeIconWrapper
        icon="badge-dollar"
        size={40}
        color={lightColors.interactivePrimary}
      />
      <Text s18 fontBold flexShrink1 maxFontSizeMultiplier={getLargestScale(title, 18, width)}>
        {title}
      </Text>
    </View>
  );
};

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});

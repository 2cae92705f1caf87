import { StyleSheet, View } from 'react-native';
import { st } from '@/app/texts/st';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  /** Empty for a referral. */
  promoDescription: string;
}

export const PromoHeading = ({ promoDescription }: Props) => (
  <View style={styles.heading}>
    <FontAwesomeIconWrapper icon="badge-dollar" size={40} color={lightColors.interactivePrimary} />
    <Text s18 fontBold flexShrink1>
      {promoDescription || st.screens.listPromoScreen.referralTitle()}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center', gap: 16 },
});

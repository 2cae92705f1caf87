import { observer } from 'mobx-react-lite';
import { Image, StyleSheet, View } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { findLyftPassCost } from '@/app/booking/lyftPass';
import { openWebLink } from '@/app/links/openWebLink';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { AbstractButton } from '@/ui/buttons/AbstractButton';
import { CardWrapper } from '@/ui/map-controls/CardWrapper';
import { EstimateCardButtonWrapper } from '@/ui/map-controls/EstimateCardButtonWrapper';
import { FloatingCard } from '@/ui/map-controls/FloatingCard';
import { BackButton } from '@/ui/navigation/BackButton';
import { NavigationScreenTitle } from '@/ui/navigation/NavigationScreenTitle';
import { NavigatorKind } from '@/ui/navigation/NavigatorKind';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { getRideLink } from './getRideLink';
import { getDropoffText, getPickupText, getPriceRange } from './passTexts';

interface Props {
  lyftEstimates: readonly PartnerCost[];
  estimateInputStore: EstimateInputStore;
}

/** The last card before the partner takes over. The app itself books nothing. */
export const LyftPassConfirmServiceCard = observer(
  ({ lyftEstimates, estimateInputStore }: Props) => {
    const cost = findLyftPassCost(lyftEstimates);
    if (!cost) return null;

    const pickupText = withPassingTime(getPickupText);
    const handlePress = () => {
      const { estimateInput } = estimateInputStore;
      if (estimateInput) void openWebLink(getRideLink(estimateInput));
    };

    return (
      <CardWrapper containerStyle={styles.holder}>
        <BackButton navigator={NavigatorKind.Router} />
        <FloatingCard>
          <Image aria-hidden source={Images.lyftLogo} style={styles.logo} />
          <NavigationScreenTitle
            variant="header"
            title={st.components.rideOptionsCardBody.lyftPass()}
          />
          <View style={styles.rows}>
            <View style={styles.row}>
              <Text flexShrink1>{pickupText}</Text>
              <Text>{getPriceRange(cost)}</Text>
            </View>
            <Text>{withPassingTime(() => getDropoffText(cost))}</Text>
          </View>
          <EstimateCardButtonWrapper>
            <AbstractButton
              testID="LyftPassBtn"
              title={st.components.rideOptionsCard.requestButtonTitle()}
              subtitle={pickupText}
              textColor={colors.textLight}
              backgroundColor={colors.lyftPink}
              containerStyle={styles.button}
              onPress={handlePress}
            >
              <Image aria-hidden source={Images.lyftLogoNoBg} style={[styles.icon, styles.left]} />
              <Image aria-hidden source={Images.externalLink} style={[styles.icon, styles.right]} />
            </AbstractButton>
          </EstimateCardButtonWrapper>
        </FloatingCard>
      </CardWrapper>
    );
  },
);

const styles = StyleSheet.create({
  holder: { bottom: 0 },
  logo: { alignSelf: 'center', width: 64, height: 64, borderRadius: 32 },
  rows: { gap: 8, padding: 16, paddingTop: 0 },
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', gap: 8 },
  // Room for the pictures at both ends.
  button: { paddingHorizontal: 48 },
  icon: { position: 'absolute', width: 24, height: 24, resizeMode: 'contain' },
  left: { left: 16 },
  right: { right: 16 },
});

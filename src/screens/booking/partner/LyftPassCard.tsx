import { observer } from 'mobx-react-lite';
import { Image, StyleSheet } from 'react-native';
import { ExternalRideOptions } from '@/app/booking/ExternalRideOptions';
import { findLyftPassCost } from '@/app/booking/lyftPass';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { withPassingTime } from '@/app/time/passingTime';
import type { PartnerCost } from '@/domain/records/PartnerCost';
import { Images } from '@/ui/pictures/Images';
import { Text } from '@/ui/text/Text';
import { RideOptionRow, type RideOptionRowLabels } from '../services/RideOptionRow';
import { getDropoffText, getPickupText, getPriceRange } from './passTexts';

interface Props extends RideOptionRowLabels {
  estimates: readonly PartnerCost[];
  selectedRideOptionId: string;
  handleLyftPress: () => void;
}

/** The ride-hailing partner's ride among the ride options. */
export const LyftPassCard = observer(
  ({ estimates, selectedRideOptionId, handleLyftPress, ...labels }: Props) => {
    const cost = findLyftPassCost(estimates);
    if (!cost) return null;

    const isPickupTold = AuthenticatorHelper.hasFeatureFlag(
      FeatureFlag.DisplayOnlyPickupTimeInRideOptions,
    );
    const timeText = withPassingTime(() => (isPickupTold ? getPickupText() : getDropoffText(cost)));
    return (
      <RideOptionRow
        {...labels}
        testID="lyftPass"
        picture={<Image aria-hidden source={Images.lyftLogo} style={styles.logo} />}
        name={st.components.rideOptionsCardBody.lyftPass()}
        subtitle={<Text variant="smSecondary">{timeText}</Text>}
        price={<Text>{getPriceRange(cost)}</Text>}
        selected={selectedRideOptionId === ExternalRideOptions.Lyft}
        onPress={handleLyftPress}
      />
    );
  },
);

const styles = StyleSheet.create({ logo: { width: 52, height: 52, borderRadius: 26 } });

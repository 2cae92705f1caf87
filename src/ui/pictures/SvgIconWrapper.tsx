import type { ComponentType } from 'react';
import { View } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { SvgIcon } from './SvgIcon';
import { validateDimensions } from './validateDimensions';
import { AmexLogo } from './vectors/AmexLogo';
import { CurrentAddressPin } from './vectors/CurrentAddressPin';
import { Destination } from './vectors/Destination';
import { DestinationMarker } from './vectors/DestinationMarker';
import { DiscoverLogo } from './vectors/DiscoverLogo';
import { DropoffPin } from './vectors/DropoffPin';
import { FleetAgreementIcon } from './vectors/FleetAgreementIcon';
import { GoogleLabel } from './vectors/GoogleLabel';
import { KaveloCardBack } from './vectors/KaveloCardBack';
import { KaveloCardFront } from './vectors/KaveloCardFront';
import { KaveloIcon } from './vectors/KaveloIcon';
import { KaveloMascot } from './vectors/KaveloMascot';
import { MasterCardLogo } from './vectors/MasterCardLogo';
import { Origin } from './vectors/Origin';
import { OriginMarker } from './vectors/OriginMarker';
import { PickupPin } from './vectors/PickupPin';
import { SepaIcon } from './vectors/SepaIcon';
import { SetLocationPin } from './vectors/SetLocationPin';
import { Smile } from './vectors/Smile';
import { StopPin } from './vectors/StopPin';
import { Vehicle } from './vectors/Vehicle';
import { VisaLogo } from './vectors/VisaLogo';
import { WalkPin } from './vectors/WalkPin';

interface Props {
  icon: SvgIcon;
  widthFixed?: number;
  heightFixed?: number;
  /** In percent of the enclosing box. */
  widthPercentage?: number;
  heightPercentage?: number;
}

/** Draws a picture at the given size. Pictures say nothing to a screen reader. */
export const SvgIconWrapper = ({
  icon,
  widthFixed,
  heightFixed,
  widthPercentage,
  heightPercentage,
}: Props) => {
  const size = validateDimensions(heightFixed, widthFixed, heightPercentage, widthPercentage);
  const Picture = pictures[icon];
  if (!Picture) return null;

  return (
    <View aria-hidden style={size}>
      <Picture width="100%" height="100%" />
    </View>
  );
};

const pictures: Partial<Record<number, ComponentType<SvgProps>>> = {
  [SvgIcon.PickupPin]: PickupPin,
  [SvgIcon.DropoffPin]: DropoffPin,
  [SvgIcon.SetLocationPin]: SetLocationPin,
  [SvgIcon.Vehicle]: Vehicle,
  [SvgIcon.KaveloCardBack]: KaveloCardBack,
  [SvgIcon.KaveloCardFront]: KaveloCardFront,
  [SvgIcon.KaveloMascot]: KaveloMascot,
  [SvgIcon.KaveloIcon]: KaveloIcon,
  [SvgIcon.SepaIcon]: SepaIcon,
  [SvgIcon.CurrentAddressPin]: CurrentAddressPin,
  [SvgIcon.StopPin]: StopPin,
  [SvgIcon.GoogleLabel]: GoogleLabel,
  [SvgIcon.Smile]: Smile,
  [SvgIcon.FleetAgreementIcon]: FleetAgreementIcon,
  [SvgIcon.WalkPin]: WalkPin,
  [SvgIcon.VisaLogo]: VisaLogo,
  [SvgIcon.MasterCardLogo]: MasterCardLogo,
  [SvgIcon.AmexLogo]: AmexLogo,
  [SvgIcon.DiscoverLogo]: DiscoverLogo,
  [SvgIcon.Origin]: Origin,
  [SvgIcon.Destination]: Destination,
  [SvgIcon.OriginMarker]: OriginMarker,
  [SvgIcon.DestinationMarker]: DestinationMarker,
};

import { Image } from 'react-native';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';

/** A company's sign above what it asks of riders, or a picture of riding with others. */
export const FleetLogo = ({ logoUrl }: { logoUrl: string | null }) =>
  logoUrl ? (
    <Image aria-hidden source={{ uri: logoUrl }} style={LOGO} />
  ) : (
    <SvgIconWrapper icon={SvgIcon.FleetAgreementIcon} widthFixed={133} heightFixed={80} />
  );

const LOGO = { width: 80, height: 80, borderRadius: 20 };

import { WebColors } from '@/ui/theme/WebColors';
import { InfoBar } from './InfoBar';

interface Props {
  text: string;
  onPress: () => void;
  disabled: boolean;
  testID: string;
}

/** Tells how the trip under way stands. */
export const TripInfoBar = (props: Props) => (
  <InfoBar color={WebColors.contentSecondary} icon="bus" isLive {...props} />
);

import type { StyleProp, ViewStyle } from 'react-native';
import { lightColors } from '@/ui/theme/lightColors';
import { InfoBar } from './InfoBar';

interface Props {
  barStyle?: StyleProp<ViewStyle>;
  onPress: () => void;
  infoText: string;
  loading?: boolean;
  disabled: boolean;
  testID?: string;
}

/** Invites the rider to something. */
export const HomeInfoBar = ({ infoText, ...barProps }: Props) => (
  <InfoBar color={lightColors.interactivePrimary} text={infoText} fontBold {...barProps} />
);

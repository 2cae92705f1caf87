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

/** A bar with an invitation, such as to rate the last trip. */
export const HomeInfoBar = ({ infoText, ...barProps }: Props) => (
  <InfoBar color={lightColors.interactivePrimary} text={infoText} fontBold {...barProps} />
);

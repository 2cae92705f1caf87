import Svg, { type SvgProps } from 'react-native-svg';
import { KaveloLettering } from './KaveloLettering';

export const KaveloIcon = (props: SvgProps) => (
  <Svg width={128} height={35} viewBox="0 0 127 34" fill="none" {...props}>
    <KaveloLettering stroke="#00B8EE" />
  </Svg>
);

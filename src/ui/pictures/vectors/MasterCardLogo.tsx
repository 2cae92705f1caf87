import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { CardTile } from './CardTile';

export const MasterCardLogo = (props: SvgProps) => (
  <Svg viewBox="0 0 211 137" fill="none" {...props}>
    <CardTile />
    <Circle cx={80} cy={68.5} r={41} fill="#EB001B" />
    <Circle cx={131} cy={68.5} r={41} fill="#F79E1B" />
    <Path d="M105.5 36.4A41 41 0 0 1 105.5 100.6A41 41 0 0 1 105.5 36.4Z" fill="#FF5F00" />
  </Svg>
);

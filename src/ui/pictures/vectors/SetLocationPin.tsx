import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

export const SetLocationPin = (props: SvgProps) => (
  <Svg width={24} height={40} viewBox="0 0 24 40" fill="none" {...props}>
    <Path d="M12 20V38.5" stroke="#222222" strokeWidth={3} strokeLinecap="round" />
    <Circle cx={12} cy={12} r={8} fill="#fff" stroke="#222222" strokeWidth={8} />
  </Svg>
);

import Svg, { Circle, type SvgProps } from 'react-native-svg';

export const Origin = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
    <Circle cx={16} cy={16} r={16} fill="#0062FF" />
    <Circle cx={16} cy={16} r={6.4} fill="#fff" />
  </Svg>
);

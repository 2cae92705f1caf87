import Svg, { Circle, type SvgProps } from 'react-native-svg';

export const StopPin = (props: SvgProps) => (
  <Svg width={10} height={10} viewBox="0 0 8 8" fill="none" {...props}>
    <Circle cx={4} cy={4} r={2.65} fill="#fff" stroke="#222" strokeWidth={2.7} />
  </Svg>
);

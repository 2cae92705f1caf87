import Svg, { Circle, type SvgProps } from 'react-native-svg';

export const PickupPin = (props: SvgProps) => (
  <Svg width={20} height={20} viewBox="0 0 16 16" fill="none" {...props}>
    <Circle cx={8} cy={8} r={5.3} fill="#fff" stroke="#40AE82" strokeWidth={5.4} />
  </Svg>
);

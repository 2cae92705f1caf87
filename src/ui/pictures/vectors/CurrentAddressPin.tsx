import Svg, { Circle, type SvgProps } from 'react-native-svg';

export const CurrentAddressPin = (props: SvgProps) => (
  <Svg width={20} height={20} viewBox="0 0 16 16" fill="none" {...props}>
    <Circle cx={8} cy={8} r={8} fill="#007AFF" />
  </Svg>
);

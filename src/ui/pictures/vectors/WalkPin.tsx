import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

export const WalkPin = (props: SvgProps) => (
  <Svg viewBox="0 0 10 16" fill="none" {...props}>
    <Circle cx={5.7} cy={1.7} r={1.5} fill="#485275" />
    <G stroke="#485275" strokeLinecap="round" strokeLinejoin="round">
      <Path d="M5.2 5.1L4.7 9.3" strokeWidth={2.4} />
      <Path d="M4.7 9.3L6.6 11.5L7.3 14.9M4.3 9.8L3.7 12.3L1.8 14.9" strokeWidth={1.6} />
      <Path d="M4.8 4.7L2.3 5.9L1.6 8.2M5.6 4.8L7 7L8.9 7.9" strokeWidth={1.3} />
    </G>
  </Svg>
);

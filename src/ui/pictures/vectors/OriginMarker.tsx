import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';

export const OriginMarker = (props: SvgProps) => (
  <Svg width={44} height={58} viewBox="0 0 44 58" fill="none" {...props}>
    <Path d="M22 43V58" stroke="#1C2136" strokeWidth={2} />
    <Circle cx={22} cy={22} r={21} fill="#0062FF" stroke="#fff" strokeWidth={2} />
    <Circle cx={22} cy={22} r={8} fill="#fff" />
  </Svg>
);

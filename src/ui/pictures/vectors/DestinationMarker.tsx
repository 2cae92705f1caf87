import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

export const DestinationMarker = (props: SvgProps) => (
  <Svg width={44} height={58} viewBox="0 0 44 58" fill="none" {...props}>
    <Path d="M22 43V58" stroke="#1C2136" strokeWidth={2} />
    <Circle cx={22} cy={22} r={21} fill="#E00025" stroke="#fff" strokeWidth={2} />
    <Rect x={16} y={16} width={12} height={12} rx={2} fill="#fff" />
  </Svg>
);

import Svg, { Circle, Rect, type SvgProps } from 'react-native-svg';

export const Destination = (props: SvgProps) => (
  <Svg width={32} height={32} viewBox="0 0 32 32" fill="none" {...props}>
    <Circle cx={16} cy={16} r={16} fill="#E00025" />
    <Rect x={11.2} y={11.2} width={9.6} height={9.6} rx={1.6} fill="#fff" />
  </Svg>
);

import Svg, { Circle, Ellipse, Path, type SvgProps } from 'react-native-svg';

export const Smile = (props: SvgProps) => (
  <Svg width={25} height={25} viewBox="0 0 25 25" fill="none" {...props}>
    <Circle cx={12.5} cy={12.5} r={12.5} fill="#FFCC4D" />
    <Ellipse cx={8.5} cy={9.7} rx={1.6} ry={2.3} fill="#664500" />
    <Ellipse cx={16.5} cy={9.7} rx={1.6} ry={2.3} fill="#664500" />
    <Path
      d="M6.5 15.2C7.8 17.8 9.9 19.2 12.5 19.2S17.2 17.8 18.5 15.2"
      stroke="#664500"
      strokeWidth={1.7}
      strokeLinecap="round"
    />
  </Svg>
);

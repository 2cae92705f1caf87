import Svg, { Circle, G, Path, type SvgProps } from 'react-native-svg';

export const GoogleLabel = (props: SvgProps) => (
  <Svg width={290} height={38} viewBox="0 0 288 36" fill="none" {...props}>
    <G stroke="#5F6368" strokeWidth={2.1} transform="translate(5 15)">
      <Path d="M0 -1V17M0 5A5.2 5.2 0 1 1 10.4 5A5.2 5.2 0 1 1 0 5" />
      <Circle cx={20} cy={5} r={5.2} />
      <Path d="M28.5 0L32 10L35.7 .5L39.4 10L42.9 0" strokeLinejoin="bevel" />
      <Path d="M46.5 5H56.9A5.2 5.2 0 1 0 55.2 8.8" />
      <Path d="M62 11V0M62 5C62 2 64 .2 67 .2" />
      <Path d="M69.5 5H79.9A5.2 5.2 0 1 0 78.2 8.8" />
      <Path d="M94.9 -6V11M94.9 5A5.2 5.2 0 1 1 84.5 5A5.2 5.2 0 1 1 94.9 5" />
      <Path d="M107.5 -6V11M107.5 5A5.2 5.2 0 1 1 117.9 5A5.2 5.2 0 1 1 107.5 5" />
      <Path d="M121.5 0L126.3 10.5M131.2 0L124 16" />
    </G>
    <G strokeWidth={4.2} transform="translate(149 -1)">
      <Path d="M25.8 8.3A11 11 0 1 0 28.8 16.2H18" stroke="#4285F4" />
      <Circle cx={43.5} cy={19.5} r={7} stroke="#EA4335" />
      <Circle cx={64} cy={19.5} r={7} stroke="#FBBC05" />
      <Path
        d="M91.5 11V27C91.5 31.8 88.5 34 84.5 34C81.3 34 79 32.4 77.8 29.9M91.5 19.5A7 7 0 1 0 77.5 19.5A7 7 0 1 0 91.5 19.5"
        stroke="#4285F4"
      />
      <Path d="M99.5 4V28" stroke="#34A853" />
      <Path d="M106.7 21.7L120.3 16.3A7 7 0 1 0 120 23.5" stroke="#EA4335" />
    </G>
  </Svg>
);

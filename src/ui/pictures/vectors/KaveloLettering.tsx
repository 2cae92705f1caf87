import { Circle, G, Path, type GProps } from 'react-native-svg';

export const KaveloLettering = (props: GProps) => (
  <G strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" {...props}>
    <Path d="M3.5 4V30M16 12L4.5 21.5L17 30" />
    <Path d="M41 12V30M41 21A8.5 9 0 1 1 24 21A8.5 9 0 1 1 41 21" />
    <Path d="M48.5 12L56.5 30L64.5 12" />
    <Path d="M72 21H89A8.5 9 0 1 0 86.3 27.5" />
    <Path d="M97.5 4V30" />
    <Circle cx={114} cy={21} r={9} />
  </G>
);

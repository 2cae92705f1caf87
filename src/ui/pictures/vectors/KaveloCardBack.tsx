import Svg, { Defs, G, LinearGradient, Path, Rect, Stop, type SvgProps } from 'react-native-svg';

export const KaveloCardBack = (props: SvgProps) => (
  <Svg width={192} height={128} viewBox="0 0 192 128" fill="none" {...props}>
    <Defs>
      <LinearGradient
        id="kaveloCardBack"
        gradientUnits="userSpaceOnUse"
        x1={96}
        y1={0}
        x2={96}
        y2={128}
      >
        <Stop offset={0} stopColor="#F6F8FC" />
        <Stop offset={1} stopColor="#F1F3F7" />
      </LinearGradient>
    </Defs>
    <Rect
      x={0.5}
      y={0.5}
      width={191}
      height={127}
      rx={4}
      fill="url(#kaveloCardBack)"
      stroke="#D9DCE3"
    />
    <Path d="M1 14H191V40H1Z" fill="#ECEFF4" />
    <Path d="M8 11.5V5L14 8.25Z" fill="#000" />
    <Rect x={76} y={98} width={106} height={17} rx={2} fill="#444A55" />
    <G stroke="#fff" strokeWidth={1.5} strokeLinejoin="round" strokeLinecap="round">
      <Path d="M82 110V103L86.5 110V103" />
      <Path d="M90 110V103H92.3A2 2 0 0 1 92.3 107.2H90M92.3 107.2L94.4 110" />
    </G>
    <Path
      d="M100.5 106.5H110.501M116.5 106.5H131.501M137.5 106.5H152.501M158.5 106.5H173.501"
      stroke="#fff"
      strokeWidth={3}
      strokeLinecap="round"
      strokeDasharray="0 5"
    />
  </Svg>
);

import Svg, { Circle, Defs, G, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';
import { CardTile } from './CardTile';

export const DiscoverLogo = (props: SvgProps) => (
  <Svg viewBox="0 0 211 137" fill="none" {...props}>
    <Defs>
      <LinearGradient
        id="discoverDisc"
        gradientUnits="userSpaceOnUse"
        x1={108}
        y1={56}
        x2={126}
        y2={82}
      >
        <Stop offset={0} stopColor="#EF3823" />
        <Stop offset={0.49} stopColor="#F04D22" />
        <Stop offset={1} stopColor="#F7911D" />
      </LinearGradient>
    </Defs>
    <CardTile />
    <Circle cx={117} cy={68.5} r={14.5} fill="url(#discoverDisc)" />
    <G stroke="#251F1F" strokeWidth={5.5}>
      <Path d="M21.7 57.7H28A10.8 10.8 0 0 1 28 79.3H21.7Z" />
      <Path d="M47 55V82" />
      <Path d="M70 60.2C68 58.3 66 57.4 63.5 57.4C60 57.4 57.8 59.3 57.8 61.9C57.8 68.8 70.3 66 70.3 74C70.3 77.4 67.5 79.7 63.6 79.7C60.3 79.7 57.6 78.2 55.7 75.6" />
      <Path d="M98.5 61.6A11.2 11.2 0 1 0 98.5 75.4" />
      <Path d="M134 55L144 79L154 55" strokeLinejoin="bevel" />
      <Path d="M174.5 57.7H162.7V79.3H174.5M162.7 68H173" />
      <Path d="M181.7 82V57.7H186.5A5.8 5.8 0 0 1 186.5 69.3H181.7M187 69L195.5 82" />
    </G>
  </Svg>
);

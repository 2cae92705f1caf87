import Svg, { G, Path, type SvgProps } from 'react-native-svg';

export const SepaIcon = (props: SvgProps) => (
  <Svg width={82} height={50} viewBox="0 0 80 48" fill="none" {...props}>
    <G transform="translate(3.5 0) skewX(-8)">
      <Path
        d="M18.5 16.5C16.8 14.6 14.6 13.7 12.2 13.7C9.2 13.7 7.2 15.3 7.2 17.6C7.2 23.5 18.4 21.5 18.4 29C18.4 32.3 15.7 34.3 12 34.3C8.9 34.3 6.5 33.1 4.7 30.8"
        stroke="#10298E"
        strokeWidth={5}
      />
      <Path d="M38.8 16.4A10.3 10.3 0 1 0 38.8 31.6" stroke="#FFBE00" strokeWidth={5} />
      <Path d="M19.8 21.8H37M19.8 26.6H35.5" stroke="#FFBE00" strokeWidth={2.8} />
      <Path
        d="M45.7 36.8V13.7H50.5A5.9 5.9 0 0 1 50.5 27.5H45.7"
        stroke="#10298E"
        strokeWidth={5}
      />
      <Path
        d="M58.5 36.8L66.7 13.5L74.9 36.8M62 30.2H71.5"
        stroke="#10298E"
        strokeWidth={4.8}
        strokeLinejoin="bevel"
      />
    </G>
  </Svg>
);

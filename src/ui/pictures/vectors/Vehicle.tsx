import Svg, { Defs, LinearGradient, Path, Stop, type SvgProps } from 'react-native-svg';

export const Vehicle = (props: SvgProps) => (
  <Svg width={30} height={50} viewBox="0 0 28 48" fill="none" {...props}>
    <Defs>
      <LinearGradient
        id="vehicleBeam"
        gradientUnits="userSpaceOnUse"
        x1={14}
        y1={11}
        x2={14}
        y2={0}
      >
        <Stop offset={0} stopColor="#fff" stopOpacity={0.95} />
        <Stop offset={1} stopColor="#fff" stopOpacity={0} />
      </LinearGradient>
    </Defs>
    <Path d="M5.5 11L1 0H12L10.5 11ZM17.5 11L16 0H27L22.5 11Z" fill="url(#vehicleBeam)" />
    <Path
      d="M4 15C4 10.5 7 8.5 14 8.5S24 10.5 24 15V43C24 46 22.5 47.5 19.5 47.5H8.5C5.5 47.5 4 46 4 43Z"
      fill="#666666"
    />
    <Path
      d="M6.5 19C8.5 17.4 11 16.7 14 16.7S19.5 17.4 21.5 19L20.2 24H7.8ZM7.8 24H20.2V40.5L21.3 44H6.7L7.8 40.5Z"
      stroke="#000"
      strokeOpacity={0.43}
      strokeWidth={1.3}
      strokeLinejoin="round"
    />
    <Path
      d="M5.2 13.4C5.8 11.4 7.4 10.5 9.6 10.2L9.2 12.2C7.6 12.5 6.3 12.9 5.2 13.4ZM22.8 13.4C22.2 11.4 20.6 10.5 18.4 10.2L18.8 12.2C20.4 12.5 21.7 12.9 22.8 13.4Z"
      fill="#fff"
    />
    <Path
      d="M5.5 45H9.5V46.8H7.5C6.4 46.8 5.7 46.1 5.5 45ZM22.5 45H18.5V46.8H20.5C21.6 46.8 22.3 46.1 22.5 45Z"
      fill="#FE585E"
    />
  </Svg>
);

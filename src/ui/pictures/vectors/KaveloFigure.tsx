import { Circle, Ellipse, Path } from 'react-native-svg';

export const KaveloFigure = () => (
  <>
    <Path
      d="M22 92C22 99 19 103 14 103H30V90ZM49 92C49 99 52 103 57 103H41V90Z"
      fill="#ECDAB1"
      stroke="#ECDAB1"
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Path
      d="M15 62C8 67 5 74 6.5 81M56 62C63 67 66 74 64.5 81"
      stroke="#ECDAB1"
      strokeWidth={10}
      strokeLinecap="round"
    />
    <Path
      d="M35.5 48C50 48 57 62 57 77C57 91 49 98 35.5 98S14 91 14 77C14 62 21 48 35.5 48Z"
      fill="#ECDAB1"
    />
    <Ellipse cx={35.5} cy={79} rx={13} ry={15} fill="#fff" fillOpacity={0.7} />
    <Path
      d="M14 22C8 16 8 5 13 3C19 1 26 7 28 13ZM57 22C63 16 63 5 58 3C52 1 45 7 43 13Z"
      fill="#ECDAB1"
    />
    <Path
      d="M16 17C12.5 13 12 8 14 7C17 6 21.5 9.5 23.5 13ZM55 17C58.5 13 59 8 57 7C54 6 49.5 9.5 47.5 13Z"
      fill="#B6AF9B"
    />
    <Ellipse cx={35.5} cy={33} rx={29} ry={23} fill="#ECDAB1" />
    <Ellipse cx={22.5} cy={31} rx={9} ry={8.5} fill="#fff" />
    <Ellipse cx={48.5} cy={31} rx={9} ry={8.5} fill="#fff" />
    <Ellipse cx={35.5} cy={42.5} rx={12} ry={9} fill="#fff" />
    <Circle cx={24} cy={31} r={3.6} fill="#0D0903" />
    <Circle cx={47} cy={31} r={3.6} fill="#0D0903" />
    <Circle cx={25.2} cy={29.7} r={1.1} fill="#fff" />
    <Circle cx={48.2} cy={29.7} r={1.1} fill="#fff" />
    <Path d="M31.5 37.5H39.5C40.5 40 38 42 35.5 42S30.5 40 31.5 37.5Z" fill="#756B51" />
    <Path
      d="M35.5 42V44C35.5 46 31.5 47 30 45M35.5 44C35.5 46 39.5 47 41 45"
      stroke="#756B51"
      strokeWidth={1.4}
      strokeLinecap="round"
    />
  </>
);

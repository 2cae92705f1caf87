import Svg, { G, Path, type SvgProps } from 'react-native-svg';
import { CardTile } from './CardTile';

export const AmexLogo = (props: SvgProps) => (
  <Svg viewBox="0 0 211 137" fill="none" {...props}>
    <CardTile fill="#393652" />
    <G fill="#fff">
      <Path
        fillRule="evenodd"
        d="M14 91.5L33 45.5H46L65 91.5H52.3L48.7 82.5H30.3L26.7 91.5ZM34 73H45L39.5 59Z"
      />
      <Path d="M69 91.5V45.5H85L94.5 69.5L104 45.5H120V91.5H108.5V62L98.5 86H90.5L80.5 62V91.5Z" />
      <Path d="M126 91.5V45.5H154V55.5H138V63.5H153.5V73H138V81.5H154V91.5Z" />
      <Path d="M156 91.5L170.5 68L156.5 45.5H170.3L177.5 58.3L184.7 45.5H198L184 68L198.5 91.5H184.7L177 78.3L169.5 91.5Z" />
    </G>
  </Svg>
);

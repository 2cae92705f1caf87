import Svg, { type SvgProps } from 'react-native-svg';
import { KaveloFigure } from './KaveloFigure';

export const KaveloMascot = (props: SvgProps) => (
  <Svg width={72} height={106} viewBox="0 0 71 105" fill="none" {...props}>
    <KaveloFigure />
  </Svg>
);

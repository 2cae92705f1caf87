import Svg, { ClipPath, Defs, G, Path, Rect, type SvgProps } from 'react-native-svg';
import { KaveloFigure } from './KaveloFigure';
import { KaveloLettering } from './KaveloLettering';

export const KaveloCardFront = (props: SvgProps) => (
  <Svg width={362} height={238} viewBox="0 0 360 237" fill="none" {...props}>
    <Defs>
      <ClipPath id="kaveloCardFront">
        <Rect x={10} y={10} width={340} height={217} rx={19.71} />
      </ClipPath>
    </Defs>
    <Rect x={10.5} y={10.5} width={339} height={216} rx={19.21} fill="#fff" stroke="#D9DCE3" />
    <G clipPath="url(#kaveloCardFront)">
      <Path d="M10 10H196C236 40 246 80 226 118C206 156 214 196 240 227H10Z" fill="#00B8EE" />
      <Path
        d="M10 168C60 140 110 200 160 176C190 162 204 150 220 130C206 160 214 196 240 227H10Z"
        fill="#fff"
        fillOpacity={0.16}
      />
    </G>
    <KaveloLettering stroke="#fff" transform="translate(34 62) scale(1.38)" />
    <G transform="translate(244 62) scale(1.3)">
      <KaveloFigure />
    </G>
  </Svg>
);

import { Rect } from 'react-native-svg';

export const CardTile = ({ fill = '#fff' }: { fill?: string }) => (
  <Rect x={1} y={1} width={209} height={135} rx={23} fill={fill} stroke="#D6DCE5" strokeWidth={2} />
);

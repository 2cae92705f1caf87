import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { colors } from '@/ui/theme/colors';
import { Polyline } from './Polyline';
import type { WalkingPolylineInfo } from './WalkingPolylineInfo';

export const WalkingPolyline = ({ walkingInfo }: { walkingInfo?: WalkingPolylineInfo | null }) =>
  walkingInfo ? (
    <Polyline
      coordinates={walkingInfo.walkingPolyline}
      lineDashPattern={DOTS}
      lineCap="round"
      strokeWidth={OS === OsType.Android ? 6 : 3}
      strokeColor={colors.gray90}
    />
  ) : null;

const DOTS = [0, 6];

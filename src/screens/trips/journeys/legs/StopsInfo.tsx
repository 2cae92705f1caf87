import { st } from '@/app/texts/st';
import { MINUTE } from '@/domain/time/units';
import { LegInfo } from './LegInfo';

interface Props {
  startTs: number;
  endTs: number;
  /** How many stops the vehicle passes. */
  stepNumber: number;
  routeColor?: string;
}

export const StopsInfo = ({ startTs, endTs, stepNumber, routeColor }: Props) => {
  const minutes = Math.floor((endTs - startTs) / MINUTE);
  const { numberOfStopsDescription, nonstopDescription } = st.components.journey;
  const text =
    stepNumber > 0
      ? numberOfStopsDescription({ numberOfStops: stepNumber, minutes })
      : nonstopDescription({ minutes });
  return <LegInfo infoText={text} routeColor={routeColor} />;
};

import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from '@/domain/records/Count';
import { CounterForm } from './CounterForm';

const texts = st.components.editRiders;

interface Props {
  serviceRiderTypes: readonly RiderType[];
  riders: readonly Count<RiderType>[];
  /** Absent, 0 or Infinity: no limit. */
  maxRiders?: number;
  isConfirming?: boolean;
  onSubmit: (riders: Count<RiderType>[]) => void;
}

export const EstimateRiderOptionsForm = ({
  serviceRiderTypes,
  riders,
  maxRiders,
  isConfirming,
  onSubmit,
}: Props) => (
  <CounterForm
    types={serviceRiderTypes}
    counts={riders}
    getLabel={(type) => RequestHelper.riderTypeToString({ type, count: 1 })}
    maxTotal={maxRiders}
    title={texts.subtitle()}
    buttonTitle={texts.buttonTitle()}
    isConfirming={isConfirming}
    onSubmit={onSubmit}
  />
);

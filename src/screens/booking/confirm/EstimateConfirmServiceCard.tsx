import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { captureError } from '@/app/errors/captureError';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { EstimateCardContainer } from './EstimateCardContainer';

type Props = Omit<ComponentProps<typeof EstimateCardContainer>, 'service' | 'handleBackPress'>;

const REFRESH_MS = 20_000;

/** The last step of a booking. While it shows, its price and its times stay fresh. */
export const EstimateConfirmServiceCard = observer((props: Props) => {
  const { estimateStore, selectedRideOptionId } = props;
  const navigateToScreen = useNavigateToScreen();
  const [openingInput] = useState(props.estimateInput);

  useEffect(() => {
    const refresh = () => estimateStore.fetchEstimates(openingInput).catch(captureError);
    const timer = setInterval(refresh, REFRESH_MS);
    return () => clearInterval(timer);
  }, [estimateStore, openingInput]);

  return (
    <EstimateCardContainer
      {...props}
      service={estimateStore.getEstimateServiceById(selectedRideOptionId)}
      handleBackPress={() => navigateToScreen(-1)}
    />
  );
});

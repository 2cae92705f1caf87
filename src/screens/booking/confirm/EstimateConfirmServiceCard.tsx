import { observer } from 'mobx-react-lite';
import { type ComponentProps, useEffect, useState } from 'react';
import { isOfferOld } from '@/app/booking/offerAge';
import { captureError } from '@/app/errors/captureError';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { keepOffersFresh } from '../keepOffersFresh';
import { EstimateCardContainer } from './EstimateCardContainer';

type Props = Omit<ComponentProps<typeof EstimateCardContainer>, 'service' | 'handleBackPress'>;

/** The last step of a booking. While it shows, its price and its times stay fresh. */
export const EstimateConfirmServiceCard = observer((props: Props) => {
  const { estimateStore, selectedRideOptionId } = props;
  const navigateToScreen = useNavigateToScreen();
  const [openingInput] = useState(props.estimateInput);

  useEffect(() => {
    const refresh = () => estimateStore.fetchEstimates(openingInput).catch(captureError);
    // The agency's questions come before this, and the rider may have taken their time.
    const offer = estimateStore.getSelectedEstimate(selectedRideOptionId);
    if (offer && isOfferOld(offer.id)) void refresh();
    return keepOffersFresh(refresh);
  }, [estimateStore, openingInput, selectedRideOptionId]);

  return (
    <EstimateCardContainer
      {...props}
      service={estimateStore.getEstimateServiceById(selectedRideOptionId)}
      handleBackPress={() => navigateToScreen(-1)}
    />
  );
});

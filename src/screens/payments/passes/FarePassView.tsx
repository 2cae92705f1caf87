/*
 * Shows either an allocation that the rider has or the purchase view of a pass, depending on the
 * type of the state. The state passed in is only the start: a finished purchase puts its
 * allocation id into the local state, and the view changes in place without navigating.
 */
import { useState } from 'react';
import { FarePassScreenStateType } from '@/app/navigation/FarePassScreenStateType';
import type { ConfirmPurchaseParams } from '../purchase/ConfirmPurchase';
import type { FarePassScreenState } from './FarePass';
import { FarePassAllocationView } from './FarePassAllocationView';
import { PurchaseFarePassView } from './PurchaseFarePassView';

interface Props {
  state: FarePassScreenState;
  handleNavigateConfirmPurchase: (params: ConfirmPurchaseParams) => void;
  handleNavigateWebView: (link: { uri: string }) => void;
}

/** Turns from the pass into the rider's own once they have bought it. */
export const FarePassView = ({
  state: initialState,
  handleNavigateConfirmPurchase,
  handleNavigateWebView,
}: Props) => {
  // `useState` reads its argument on the first render only, so a later change of the prop has no
  // effect while this is mounted.
  const [state, setState] = useState(initialState);

  if (state.type === FarePassScreenStateType.FarePassAllocation) {
    return (
      <FarePassAllocationView
        allocationId={state.allocationId}
        handleNavigateWebView={handleNavigateWebView}
      />
    );
  }
  return (
    <PurchaseFarePassView
      farePassId={state.farePassId}
      handleNavigateConfirmPurchase={handleNavigateConfirmPurchase}
      onPurchaseComplete={(allocationId) =>
        setState({ type: FarePassScreenStateType.FarePassAllocation, allocationId })
      }
    />
  );
};

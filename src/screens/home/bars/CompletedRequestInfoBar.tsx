/*
 * Shows a bar that leads to the last completed ride and, for as long as it is mounted, runs the
 * prompt that may open the review unasked. Both look at the ride's entry in TipStore.
 */
import { observer } from 'mobx-react-lite';
import { Pathname } from '@/app/navigation/Pathname';
import { TipStore } from '@/app/tips/TipStore';
import { st } from '@/app/texts/st';
import type { Request } from '@/domain/records/Request';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import type { HomeNavigation } from '../HomeNavigation';
import { HomeInfoBar } from './HomeInfoBar';
import { useReviewPrompt } from './useReviewPrompt';

type Props = Pick<HomeNavigation, 'handleNavigateReview' | 'handleNavigateTip'> & {
  completedRequest: Request;
  isSingleBar: boolean;
  disabled: boolean;
};

/** Asks how the last ride was, and by itself opens the review of a ride that can still be tipped. */
export const CompletedRequestInfoBar = observer(
  ({ completedRequest, isSingleBar, disabled, ...navigation }: Props) => {
    const navigateToScreen = useNavigateToScreen();
    // Stays above the early return, as a hook must run on every render; so the prompt works even
    // while no bar is drawn.
    useReviewPrompt(completedRequest, navigation);

    // Undefined means the tip look-up has no answer yet. Null is an answer too, namely that there
    // is no tip.
    const isTipKnown = TipStore.getTipFromMap(completedRequest.id) !== undefined;
    if (!isTipKnown || !completedRequest.shouldRiderReview) return null;

    return (
      <HomeInfoBar
        infoText={st.components.reviewInfoBar.rate()}
        onPress={() => navigateToScreen(Pathname.RequestLastCompleted)}
        disabled={disabled}
        barStyle={!isSingleBar && { marginBottom: 5 }}
        testID="completedRequestInfoBar"
      />
    );
  },
);

import { toJS } from 'mobx';
import { useEffect } from 'react';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { JourneyStore } from '@/app/journeys/JourneyStore';
import { whenHomeIsFree } from '@/app/navigation/whenHomeIsFree';
import { Poller } from '@/app/Poller';
import { RequestInsightsStore } from '@/app/rides/RequestInsightsStore';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { TipHelper } from '@/app/tips/TipHelper';
import { TipStore } from '@/app/tips/TipStore';
import type { Request } from '@/domain/records/Request';
import { MINUTE, toMilliseconds } from '@/domain/time/units';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import type { HomeNavigation } from '../HomeNavigation';

const LOOKUP_MS = toMilliseconds(MINUTE);

type Navigation = Pick<HomeNavigation, 'handleNavigateReview' | 'handleNavigateTip'>;

/**
 * Opens the review of a ride, or what is left of it, as soon as the rider is known to be able to tip.
 * Whoever goes on by bus is asked at the journey's end: until then they need to see where it leaves.
 * Once for a ride: whoever finds a way out of it isn't asked again and again.
 */
export function useReviewPrompt(request: Request, navigation: Navigation): void {
  const canReviewNow = useEffectEvent(async () => {
    const canStillTip = await TipHelper.checkRiderCanTip(request);
    // Without an answer nobody knows whether there is a tip.
    const canTip = canStillTip && TipStore.getTipFromMap(request.id) === null;
    if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RequestInsights)) {
      await RequestInsightsStore.getRequestInsights(request.id);
    }
    // After a start the ride may be known before its journey.
    if (canTip && AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)) {
      await JourneyStore.refreshActiveRequest();
    }
    return canTip;
  });
  const isJourneyOver = useEffectEvent(() => !JourneyStore.holdsRequest(request));
  const open = useEffectEvent(() => {
    // The rider may have tipped while this waited.
    if (TipStore.getTipFromMap(request.id) !== null) return;
    const params = { request: toJS(request), canRiderTip: true };
    if (request.shouldRiderReview) {
      navigation.handleNavigateReview({ ...params, title: st.screens.review.title() });
    } else navigation.handleNavigateTip({ ...params, title: st.screens.tip.tipLastTrip() });
  });

  const { id } = request;
  useEffect(() => {
    let isShown = true;
    let stopWaiting = () => {};
    // A look-up that failed is made up for with the next one.
    const lookups = new Poller(async () => {
      if (!(await canReviewNow()) || !isShown) return;
      lookups.stop();
      stopWaiting = whenHomeIsFree(open, isJourneyOver);
    });
    lookups.start(LOOKUP_MS, true);
    return () => {
      isShown = false;
      lookups.stop();
      stopWaiting();
    };
  }, [id]);
}

/*
 * Shows the last completed ride while a review is due or the rider still has a way to walk. When
 * neither holds, or there is no such ride, it draws nothing and goes home. Meanwhile it finds out
 * whether the rider can tip, and passes the answer on with the ride when the review opens.
 */
import { toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Pathname } from '@/app/navigation/Pathname';
import { RequestStore } from '@/app/rides/RequestStore';
import { TipHelper } from '@/app/tips/TipHelper';
import type { Request } from '@/domain/records/Request';
import { CardWrapper } from '@/ui/map-controls/CardWrapper';
import { BackButton } from '@/ui/navigation/BackButton';
import { useNavigateToScreen } from '@/ui/navigation/useNavigateToScreen';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { isLeftElsewhere } from './isLeftElsewhere';
import { LastCompletedRequestCard, type OpenEmissionsDetails } from './LastCompletedRequestCard';

interface Props {
  /**
   * The request is a plain copy made with toJS, so later changes in the store don't reach it.
   */
  handleNavigateReview: (params: { title: string; request: Request; canRiderTip: boolean }) => void;
  handleNavigateEmissionsDetails: OpenEmissionsDetails;
}

/** Takes leave of the rider after a ride, as long as there is something to say or to ask. */
export const LastCompletedRequestScreen = observer((props: Props) => {
  const navigateToScreen = useNavigateToScreen();
  const request = RequestStore.lastCompletedRequest;
  const canRiderTip = useCanRiderTip(request);
  const isNeeded = !!request && (request.shouldRiderReview || isLeftElsewhere(request));

  const goHome = useEffectEvent(() => navigateToScreen(Pathname.Home));
  // Navigating must wait until rendering is over. The effect runs at mount and when isNeeded
  // changes, not at each update of the ride.
  useEffect(() => {
    if (!isNeeded) goHome();
  }, [isNeeded]);
  // Stands below the hooks, which must run in the same order at each render. From here on the
  // request is known to exist.
  if (!isNeeded) return null;

  return (
    <View pointerEvents="box-none" style={styles.screen} testID="requestView">
      <CardWrapper containerStyle={styles.holder}>
        <BackButton onPress={() => navigateToScreen(Pathname.Home)} containerStyles={styles.back} />
        <LastCompletedRequestCard
          request={request}
          handleNavigateReview={({ title }) =>
            props.handleNavigateReview({ title, request: toJS(request), canRiderTip })
          }
          handleNavigateEmissionsDetails={props.handleNavigateEmissionsDetails}
        />
      </CardWrapper>
    </View>
  );
});

/** False until it is known. */
function useCanRiderTip(request: Request | null): boolean {
  // Holds the id of the ride and not a mere yes. If ride A can be tipped and ride B takes its
  // place, the ids differ and the result is false at once, before B's answer is in.
  const [tippableId, setTippableId] = useState<string | null>(null);
  const id = request?.id;
  const findOut = useEffectEvent((keep: (canTip: boolean) => void) => {
    if (request) void TipHelper.checkRiderCanTip(request).then(keep);
  });
  // Depends on the id alone, so an update of the same ride doesn't ask again.
  useEffect(() => {
    if (id) findOut((canTip) => setTippableId(canTip ? id : null));
  }, [id]);
  return !!id && id === tippableId;
}

/**
 * The height limit leaves part of what lies behind in view and makes a long card scroll.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  holder: { bottom: 0, maxHeight: '90%' },
  back: { width: 'auto', marginTop: 0, marginLeft: 16, marginBottom: 16 },
});

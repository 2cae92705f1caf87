import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { isSameAnswer } from '@/app/answers/isSameAnswer';
import { handleActionError } from '@/app/errors/handleActionError';
import { isUnanswered } from '@/app/errors/isUnanswered';
import { showFailure } from '@/app/errors/showFailure';
import { LoadingStore } from '@/app/LoadingStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { PaymentFailureType } from '@/app/payments/PaymentFailureType';
import { PaymentFlowHelper } from '@/app/payments/PaymentFlowHelper';
import { createFareEstimate } from '@/app/requests/rides';
import { purchaseRequestChange, type RequestChange } from '@/app/rides/purchaseRequestChange';
import { isOngoing } from '@/app/rides/requestStatuses';
import { RequestStore } from '@/app/rides/RequestStore';
import { st } from '@/app/texts/st';
import type { Count } from '@/domain/records/Count';
import type { Fare } from '@/domain/records/Fare';
import type { RequestFareEstimate } from '@/domain/records/RequestFareEstimate';
import { OptionCountersView } from '@/screens/booking/options/OptionCountersView';
import { useLeave } from '@/ui/navigation/useLeave';
import { useAction } from '@/ui/state/useAction';
import { FareChange } from './FareChange';

const texts = st.components.editRideOptions;

const RequestOptionsLoadingKey = { FareEstimate: 'fareEstimate', Confirm: 'confirm' } as const;

interface Props<Type extends string> {
  requestId: string;
  initialFare: Fare;
  initialRequestOptionsCount: Count<Type>[];
  availableServiceOptions: readonly Type[];
  translationFunction: (type: Type) => string;
  question: string;
  buttonTitle: string;
  /** What the platform gets to know of the new counts. */
  buildChange: (options: Count<Type>[]) => RequestChange;
  showFareChange?: boolean;
  allowZeroTotal?: boolean;
  maxTotal?: number | null;
}

/** Changes what a booked ride has room for. The platform is asked at each step whether it can be. */
export const RequestOptions = observer(
  <Type extends string>({
    requestId,
    initialFare,
    initialRequestOptionsCount,
    availableServiceOptions,
    translationFunction,
    question,
    buttonTitle,
    buildChange,
    showFareChange = false,
    allowZeroTotal = false,
    maxTotal,
  }: Props<Type>) => {
    const navigation = useNavigation();
    const leave = useLeave();
    const [loadingStore] = useState(() => new LoadingStore());
    // The ride may get the new counts and fare while this screen shows, although no answer came.
    const [before] = useState({ fare: initialFare, options: initialRequestOptionsCount });
    const [{ currentRequestOptions, fareEstimate }, setState] = useState<State<Type>>({
      currentRequestOptions: initialRequestOptionsCount,
      fareEstimate: null,
    });

    const estimate = async (options: Count<Type>[]) => {
      const answer = createFareEstimate(requestId, buildChange(options));
      const newEstimate = await loadingStore.execute(answer, RequestOptionsLoadingKey.FareEstimate);
      setState({ currentRequestOptions: options, fareEstimate: newEstimate });
    };

    const { run: handlePressCounter } = useAction(
      (type: Type, count: number) => estimate(withCount(currentRequestOptions, type, count)),
      {
        onFailure: (error) =>
          isUnanswered(error) ? handleActionError(error) : showRefusal(requestId),
      },
    );

    const update = async (newEstimate: RequestFareEstimate) => {
      const change = buildChange(currentRequestOptions);
      const result = await purchaseRequestChange(requestId, change, newEstimate);
      if (!result) showRefusal(requestId);
      else if (result.wasMadeEarlier) {
        showFailure(texts.changeMadeEarlier(), texts.nothingMoreCharged());
      }
      if (!result || result.success) {
        leave();
        return;
      }

      PaymentFlowHelper.throwPaymentFailureReasonAlert(result.reason);
      // The next try would else offer the old price again.
      if (result.reason.type === PaymentFailureType.PriceChange) {
        await estimate(currentRequestOptions);
      }
    };

    const { run: handleConfirmUpdate } = useAction(async () => {
      if (!fareEstimate) return;
      await loadingStore.execute(update(fareEstimate), RequestOptionsLoadingKey.Confirm);
    });

    const isConfirming = !!loadingStore.isLoading(RequestOptionsLoadingKey.Confirm);
    const isLocked =
      isConfirming || !!loadingStore.isLoading(RequestOptionsLoadingKey.FareEstimate);
    // A rider who was told to try again may also want the ride as it was before.
    const isChanged =
      !!fareEstimate &&
      [before.options, initialRequestOptionsCount].some(
        (options) => !isSameAnswer(currentRequestOptions, options),
      );

    return (
      <OptionCountersView
        title={question}
        types={availableServiceOptions}
        counts={currentRequestOptions}
        getLabel={translationFunction}
        maxTotal={maxTotal}
        onChange={handlePressCounter}
        isLocked={isLocked}
        buttonTitle={buttonTitle}
        onConfirm={handleConfirmUpdate}
        isConfirming={isConfirming}
        isConfirmable={
          isChanged && !isLocked && (allowZeroTotal || currentRequestOptions.length > 0)
        }
      >
        {showFareChange && (
          <FareChange
            initialFare={before.fare}
            fareEstimate={fareEstimate}
            handleNavigateDiscountDetails={(fareTarget) =>
              navigation.navigate(ScreenName.DiscountDetails, fareTarget)
            }
          />
        )}
      </OptionCountersView>
    );
  },
);

interface State<Type extends string> {
  /** As the platform last agreed to them; none has a count of 0. */
  currentRequestOptions: Count<Type>[];
  fareEstimate: RequestFareEstimate | null;
}

function withCount<Type>(options: Count<Type>[], type: Type, count: number): Count<Type>[] {
  const isKnown = options.some((option) => option.type === type);
  const changed = isKnown
    ? options.map((option) => (option.type === type ? { type, count } : option))
    : [...options, { type, count }];
  return changed.filter((option) => option.count > 0);
}

/** The end of a ride is told by home: this alert would be untrue then, and take the place of that one. */
function showRefusal(requestId: string): void {
  const request = RequestStore.requestMap.get(requestId);
  if (request && isOngoing(request)) showFailure(texts.cannotAccommodate(), texts.notEnoughRoom());
}

import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { RouteOf } from '@/app/navigation/RouteOf';
import { ScreenName } from '@/app/navigation/ScreenName';
import { TipHelper } from '@/app/tips/TipHelper';
import { TipPolicyStore } from '@/app/tips/TipPolicyStore';
import type { TipPolicy } from '@/domain/records/TipPolicy';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import type { ReviewParams } from '../review/ReviewParams';
import { useLetGo } from '../review/useLetGo';
import { getSuggestions } from './getSuggestions';
import { TipButtonKey } from './TipButtonKey';
import { TipButtons } from './TipButtons';
import { TipScreen } from './TipScreen';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.AddTip]: ReviewParams;
    }
  }
}

/** Offers the tips that the ride's policy suggests. */
export const AddTip = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.AddTip>>();
  const { request } = params;
  const [tipPolicy, setTipPolicy] = useState<TipPolicy | null>(null);
  const [selectedButton, setSelectedButton] = useState<TipButtonKey>(
    TipButtonKey.SmallestSuggestion,
  );
  const [tipAmount, setTipAmount] = useState<number | null>(null);
  const letGo = useLetGo();

  const takeOver = useEffectEvent((policy: TipPolicy | null) => {
    setTipPolicy(policy);
    if (policy) setTipAmount(getSuggestions(request.fare, policy)[0]!.tipAmount);
    // Nothing can be chosen, so nothing can be sent.
    else letGo();
  });
  useEffect(() => {
    void TipPolicyStore.getTipPolicyResponse(request).then(takeOver);
  }, [request]);

  return (
    <TipScreen request={request} tipAmount={tipAmount}>
      <TipButtons
        tipPolicy={tipPolicy}
        fare={request.fare}
        selectedButton={selectedButton}
        onSelect={(key, amount) => {
          setSelectedButton(key);
          setTipAmount(amount);
        }}
        handleNavigateCustomTip={() =>
          navigation.navigate(ScreenName.CustomTipScreen, {
            ...params,
            title: TipHelper.getTipScreenTitle(request, true),
            canRiderTip: true,
            tipAmount: 0,
          })
        }
      />
    </TipScreen>
  );
};

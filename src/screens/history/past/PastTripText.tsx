import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { formatDayAccordingToOrg, formatTimeAccordingToOrg } from '@/app/time/organizationTime';
import type { TipStoreClass } from '@/app/tips/TipStore';
import type { Request } from '@/domain/records/Request';
import type { Tip } from '@/domain/records/Tip';
import type { FareTarget } from '@/domain/rules/FareSemantics';
import { getRideTs } from '@/screens/trips/ride/getRideTs';
import { Text } from '@/ui/text/Text';
import { FareWithDiscount } from './FareWithDiscount';

interface Props {
  request: Request;
  showFare: boolean;
  tipStore: TipStoreClass;
  handleNavigateDiscountDetails: (fare: FareTarget) => void;
}

/** When a ride was, and what it cost. */
export const PastTripText = ({
  request,
  showFare,
  tipStore,
  handleNavigateDiscountDetails,
}: Props) => {
  const tip = useTip(request.id, tipStore);
  const value = getRideTs(request);

  return (
    <View>
      <Text fontBold>{formatDayAccordingToOrg(value, 'ddd, LL')}</Text>
      <Text variant="secondary" mt4>
        {formatTimeAccordingToOrg({ value })}
      </Text>
      {showFare && (
        <FareWithDiscount
          request={request}
          tip={tip}
          handleFareInfoPress={({ fare, fareRedemptions }) =>
            handleNavigateDiscountDetails({ fare, fareRedemptions })
          }
        />
      )}
    </View>
  );
};

/** Null until it is known, and for a ride without one. */
function useTip(requestId: string, tipStore: TipStoreClass): Tip | null {
  const [tip, setTip] = useState<Tip | null>(null);

  useEffect(() => {
    let isShown = true;
    void tipStore.getTipResponse(requestId).then((found) => {
      if (isShown) setTip(found);
    });
    return () => {
      isShown = false;
    };
  }, [requestId, tipStore]);

  return tip;
}

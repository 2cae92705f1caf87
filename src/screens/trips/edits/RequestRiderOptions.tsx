import { useRoute } from '@react-navigation/native';
import { toJS } from 'mobx';
import { observer } from 'mobx-react-lite';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { RequestHelper } from '@/app/rides/RequestHelper';
import { st } from '@/app/texts/st';
import { RequestOptions } from './RequestOptions';
import { type RequestEditParams, useEditedRequest } from './useEditedRequest';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.RequestRiderOptions]: RequestEditParams;
    }
  }
}

const texts = st.components.editRiders;

/** How many riders of each type come along on a booked ride. */
export const RequestRiderOptions = observer(() => {
  const { params } = useRoute<RouteOf<typeof ScreenName.RequestRiderOptions>>();
  const edited = useEditedRequest(params);
  if (!edited) return null;

  const { request, service } = edited;
  return (
    <RequestOptions
      requestId={request.id}
      initialFare={request.fare}
      initialRequestOptionsCount={toJS(request.riders ?? [])}
      availableServiceOptions={service.riderTypes ?? []}
      translationFunction={(type) => RequestHelper.riderTypeToString({ type, count: 1 })}
      question={texts.subtitle()}
      buttonTitle={texts.buttonTitle()}
      buildChange={(riders) => ({ riders })}
      maxTotal={service.maxRiders}
      showFareChange
    />
  );
});

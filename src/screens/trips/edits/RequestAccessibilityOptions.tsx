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
      [ScreenName.RequestAccessibilityOptions]: RequestEditParams;
    }
  }
}

const texts = st.components.editAccessibility;

/** What a booked ride needs to have on board for its riders. */
export const RequestAccessibilityOptions = observer(() => {
  const { params } = useRoute<RouteOf<typeof ScreenName.RequestAccessibilityOptions>>();
  const edited = useEditedRequest(params);
  if (!edited) return null;

  const { request, service } = edited;
  return (
    <RequestOptions
      requestId={request.id}
      initialFare={request.fare}
      initialRequestOptionsCount={toJS(request.accessibilityFeatures ?? [])}
      availableServiceOptions={(service.accessibilityFeatures ?? []).map(({ type }) => type)}
      translationFunction={(type) => RequestHelper.accessibilityTypeToString({ type, count: 1 })}
      question={texts.subtitle()}
      buttonTitle={texts.buttonTitle()}
      buildChange={(accessibilityFeatures) => ({ accessibilityFeatures })}
      allowZeroTotal
    />
  );
});

import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import { ApiStore } from '@/app/requests/ApiStore';
import { NetworkErrorCard } from './NetworkErrorCard';

/** The component while the platform can be reached, else a card that tells why it isn't there. */
export const withNetworkDownView = <Props extends object>(
  Component: ComponentType<Props>,
): ComponentType<Props> => {
  const WithNetworkDownWrapperView = observer((props: Props) =>
    ApiStore.connected ? <Component {...props} /> : <NetworkErrorCard />,
  );
  WithNetworkDownWrapperView.displayName = Component.displayName ?? Component.name;
  return WithNetworkDownWrapperView;
};

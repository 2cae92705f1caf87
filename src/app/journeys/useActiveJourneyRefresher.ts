import { useEffect, useState } from 'react';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import { Poller } from '@/app/Poller';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { JourneyStore } from './JourneyStore';

const INTERVAL_MS = 5000;

/** Gives the operation that keeps the active journey up to date while the screen is there. */
export const useActiveJourneyRefresher = (): (() => void) => {
  const [poller] = useState(() => new Poller(JourneyStore.refreshActiveRequest));
  useEffect(() => () => poller.stop(), [poller]);

  return () => {
    if (AuthenticatorHelper.hasFeatureFlag(FeatureFlag.Multimodal)) poller.start(INTERVAL_MS, true);
  };
};

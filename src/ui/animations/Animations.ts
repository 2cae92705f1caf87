import type { AnimationDocument } from '@/device/AnimationPlayer.types';
import type { Animation } from './Animation';

/** The drawing of each animation, read when it is first asked for. */
export const Animations: Readonly<Record<Animation, AnimationDocument>> = {
  get confirmation() {
    return require('./documents/confirmation.json');
  },
  get scheduledConfirmation() {
    return require('./documents/scheduledConfirmation.json');
  },
  get missedBus() {
    return require('./documents/missedBus.json');
  },
  get timeBus() {
    return require('./documents/timeBus.json');
  },
};

import { makeAutoObservable } from 'mobx';
import { st } from '@/app/texts/st';
import { Animation } from '@/ui/animations/Animation';
import { ConfirmationModalViewMode } from './ConfirmationModalViewMode';

export interface ConfirmationParams {
  text: string;
  animation: Animation;
  viewMode: ConfirmationModalViewMode;
}

export const DEFAULT_PARAMS: ConfirmationParams = {
  animation: Animation.confirmation,
  viewMode: ConfirmationModalViewMode.FULL,
  text: st.common.done(),
};

/** What the app's one confirmation overlay shows, and whether it shows. */
export class ConfirmationModalStoreClass {
  readonly name = 'ConfirmationModalStore';
  open = false;
  params = DEFAULT_PARAMS;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  setOpen(params?: Partial<ConfirmationParams>): void {
    this.params = { ...DEFAULT_PARAMS, ...params };
    this.open = true;
  }

  /** The params stay: the overlay keeps its text while it fades out. */
  setClose(): void {
    this.open = false;
  }
}

export const ConfirmationModalStore = new ConfirmationModalStoreClass();

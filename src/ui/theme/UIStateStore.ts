/*
 * Keeps the window's size as observable state, follows its changes, and derives from it which way
 * up the window is, on the web in particular.
 */
import { makeAutoObservable } from 'mobx';
import { Dimensions } from 'react-native';
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';

/** The size of the app's window. */
export class UIStateStoreClass {
  screenHeight = Dimensions.get('window').height;
  screenWidth = Dimensions.get('window').width;

  constructor() {
    // `autoBind` ties `setDimensions` to the store; the listener below gets it bare and would call
    // it without `this`.
    makeAutoObservable(this, {}, { autoBind: true });
    this.setDimensions();
    Dimensions.addEventListener('change', this.setDimensions);
  }

  setDimensions(): void {
    const { height, width } = Dimensions.get('window');
    this.screenHeight = height;
    this.screenWidth = width;
  }

  get isPortrait(): boolean {
    // A square window counts as portrait.
    return this.screenHeight >= this.screenWidth;
  }

  get isPortraitWeb(): boolean {
    return this.isPortrait && OS === OsType.Web;
  }

  get shouldShowLandscapeWeb(): boolean {
    return !this.isPortrait && OS === OsType.Web;
  }
}

export const UIStateStore = new UIStateStoreClass();

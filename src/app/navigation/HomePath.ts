import { observable, runInAction } from 'mobx';
import type { NavigateFunction } from 'react-router';
import { Pathname } from './Pathname';

/** More steps than a rider ever takes: the history stops at its beginning. */
const TO_THE_BEGINNING = -10_000;

/** Where the home hub stands, for code outside any screen. */
export class HomePath {
  static navigate: NavigateFunction | null = null;
  private static readonly path = observable.box<string>(Pathname.Home);

  static get current(): string {
    return HomePath.path.get();
  }

  static set current(path: string) {
    runInAction(() => HomePath.path.set(path));
  }

  /** The path and what it carries belong to the rider who went there. */
  static clear(): void {
    HomePath.navigate?.(TO_THE_BEGINNING);
    HomePath.navigate?.(Pathname.Home, { replace: true });
  }
}

import { setTimeout as wait } from 'node:timers/promises';
import type { App } from './App';
import type { Facility } from './Engine';
import { flag, method, number, promise } from './native';
import type { ViewNode } from './views';

/** The web view asks the app where a link may lead, and goes on by itself after so long. */
const PATIENCE_MS = 250;

/** Pages inside the app: `react-native-webview`. */
export const webPages: Facility = ({ linkAnswers }) => ({
  RNCWebViewModule: {
    isFileUploadSupported: promise([], () => true),
    shouldStartLoadWithLockIdentifier: method([flag, number], (mayStart, lock) => {
      linkAnswers.set(lock, mayStart);
    }),
  },
});

let lastLock = 0;

/** A page that the app shows. What runs in it is up to the journey. */
export class WebPage {
  constructor(
    private readonly app: App,
    private readonly linkAnswers: Map<number, boolean>,
    private readonly view: ViewNode,
  ) {}

  /** `window.ReactNativeWebView.postMessage` */
  postMessage(data: string): void {
    this.tell('onMessage', { data });
  }

  /** Someone follows a link. False: the app keeps the page where it is. */
  async follow(url: string): Promise<boolean> {
    const lock = (lastLock += 1);
    this.tell('onShouldStartLoadWithRequest', { url, lockIdentifier: lock });
    const end = Date.now() + PATIENCE_MS;
    while (!this.linkAnswers.has(lock) && Date.now() < end) await wait(5);
    if (this.linkAnswers.get(lock) === false) return false;
    this.app.views.send(this.view, 'topLoadingStart', this.describe({ url, loading: true }));
    this.app.views.send(this.view, 'topLoadingFinish', this.describe({ url }));
    return true;
  }

  private tell(event: string, details: object): void {
    this.app.engine.call('RNCWebViewMessagingModule', event, {
      nativeEvent: this.describe(details),
      messagingModuleName: this.view.props.messagingModuleName,
    });
  }

  private describe(details: object): object {
    const { source } = this.view.props;
    const url = source?.uri ?? source?.baseUrl ?? 'about:blank';
    const way = { canGoBack: false, canGoForward: false };
    return { target: this.view.tag, url, title: '', loading: false, ...way, ...details };
  }
}

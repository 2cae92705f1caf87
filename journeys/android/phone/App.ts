import { setTimeout as wait } from 'node:timers/promises';
import type { AndroidPhone } from './AndroidPhone';
import type { Engine } from './Engine';
import type { Views, ViewNode } from './views';
import { WebPage } from './webPages';

/** What a rider looks for: its test id, its label for the screen reader or the text that it draws. */
type Wanted = string | RegExp;

/** A view, after those around it. */
type Path = ViewNode[];

/** The running app, as a rider sees and touches it. What something else covers is out of reach. */
export class App {
  constructor(
    private readonly phone: AndroidPhone,
    readonly engine: Engine,
    readonly views: Views,
  ) {}

  /** Waits until it shows. */
  async see(wanted: Wanted): Promise<ViewNode> {
    return (await this.wait(wanted, () => this.findOpen(wanted))).at(-1)!;
  }

  /** Waits until it shows no more. */
  async seeNo(wanted: Wanted): Promise<void> {
    await this.wait(`end of ${wanted}`, () => !this.findOpen(wanted));
  }

  /** Presses it, or what it lies on. */
  async press(wanted: Wanted): Promise<void> {
    const path = await this.wait(wanted, () => this.findOpen(wanted, isPressable));
    // React still has effects to run after it has drawn. No finger is that quick.
    await wait(20);
    this.views.send(path.findLast(isPressable)!, 'topClick');
    await wait(20);
  }

  /** Replaces what stands in a field. */
  async type(wanted: Wanted, text: string): Promise<void> {
    const field = await this.see(wanted);
    this.views.send(field, 'topFocus');
    this.views.send(field, 'topChange', { text, eventCount: 1 });
    await wait(20);
  }

  /** The phone's back button. */
  async goBack(): Promise<void> {
    this.engine.emit('hardwareBackPress');
    await wait(20);
  }

  /** Presses a button of the newest alert: the last of those that say so. */
  async answer(alert: Wanted, button: string): Promise<void> {
    const isWanted = ({ title, message }: { title?: string; message?: string }) =>
      [title, message].some((text) => text !== undefined && isMatch(text, alert));
    const { press } = await this.wait(alert, () => this.phone.alerts.findLast(isWanted));
    press(button);
    await wait(20);
  }

  /** Waits until this link has opened another app, does something there and comes back. */
  async visit(link: string, act: () => Promise<unknown>): Promise<void> {
    await this.wait(link, () => this.phone.otherApp === link);
    await act();
    this.phone.cover(null);
  }

  /** The web page in the app, also one that works unseen. */
  async seePage(): Promise<WebPage> {
    const isPage = ([view]: [ViewNode, Path]) => view.name === 'RNCWebView';
    const [view] = await this.wait('web page', () => [...this.views.walk()].findLast(isPage));
    return new WebPage(this, this.phone.linkAnswers, view);
  }

  /** The texts within reach, in their order. */
  texts(): string[] {
    return this.openPaths()
      .map((path) => path.at(-1)!)
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
  }

  private findOpen(wanted: Wanted, isFine = (_: ViewNode): boolean => true): Path | undefined {
    return this.openPaths().findLast((path) => {
      const view = path.at(-1)!;
      const names = [view.props.testID, view.props.accessibilityLabel];
      if (view.name === 'RCTText') names.push(textOf(view));
      return names.some((name) => name && isMatch(name, wanted)) && path.some(isFine);
    });
  }

  private openPaths(): Path[] {
    if (this.phone.alerts.length > 0 || this.phone.otherApp) return [];
    return [...this.views.walk()]
      .map(([view, around]) => [...around, view])
      .filter((path) => !path.some(isCovered));
  }

  private async wait<T>(wanted: Wanted, find: () => T): Promise<NonNullable<T>> {
    const end = Date.now() + 15_000;
    // It must be there twice: React runs effects only after it has drawn.
    let wasThere = false;
    for (;;) {
      const found = find();
      if (found && wasThere) return found;
      wasThere = Boolean(found);
      if (Date.now() > end) {
        const { alerts, otherApp } = this.phone;
        const seen = [otherApp, ...alerts.map(({ title, message }) => `${title}: ${message}`)];
        const texts = [...seen.filter(Boolean), ...this.texts()].join(' | ').slice(0, 2000);
        throw new Error(`There is no ${wanted}, but: ${texts}`);
      }
      await wait(20);
    }
  }
}

const isCovered = ({ props }: ViewNode): boolean =>
  props.activityState === 0 ||
  props.display === 'none' ||
  props.importantForAccessibility === 'no-hide-descendants';

const isPressable = ({ props }: ViewNode): boolean => Boolean(props.onClick);

const isMatch = (text: string, wanted: Wanted): boolean =>
  wanted instanceof RegExp ? wanted.test(text) : wanted === text;

const textOf = (view: ViewNode): string =>
  view.name === 'RCTRawText' ? view.props.text : view.children.map(textOf).join('');

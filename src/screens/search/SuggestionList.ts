import { makeAutoObservable, observableRef, runInAction } from 'mobx';
import { LatestCall } from '@/app/LatestCall';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { mapPositionToAutoSuggestion } from '@/app/suggestions/mapPositionToAutoSuggestion';
import { delay } from '@/domain/time/delay';
import { AutoSuggestHelper } from './AutoSuggestHelper';
import { SearchFieldType } from './SearchFieldType';
import { SearchScreenStore as store } from './SearchScreenStore';

const REFRESH_WAIT_MS = 250;
const TYPING_MS = 300;
const MOST_HOLD_MS = 700;

/** The places that answer what stands in the field in use. */
export class SuggestionList {
  private found: readonly AutoSuggestion[] = [];
  /** The question that they answer. */
  private listedFor = '';
  private isTyping = false;
  private isRefreshing = false;

  private readonly refreshes = new LatestCall();
  private lastSearch?: Promise<readonly AutoSuggestion[]>;
  private typingTimer?: ReturnType<typeof setTimeout>;
  private refreshTimer?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'found' | 'lastSearch'>(
      this,
      { found: observableRef, lastSearch: false },
      { autoBind: true },
    );
  }

  get question(): string {
    return `${store.currentSearchFieldType} ${store.getSearchTerm()}`;
  }

  /** Never those for another text than the one in the field. */
  get suggestions(): readonly AutoSuggestion[] {
    return this.listedFor === this.question ? this.found : [];
  }

  get isSearching(): boolean {
    return this.isTyping || this.isRefreshing || this.listedFor !== this.question;
  }

  open(): void {
    store.createSearchIndex();
    void this.showWhatIsKnown();
    void this.refresh();
  }

  /** Once the rider has paused. */
  scheduleRefresh(): void {
    clearTimeout(this.refreshTimer);
    if (!store.isShowingMap) this.refreshTimer = setTimeout(this.refresh, REFRESH_WAIT_MS);
  }

  noteTyping(): void {
    this.isTyping = true;
    clearTimeout(this.typingTimer);
    this.typingTimer = setTimeout(() => runInAction(() => (this.isTyping = false)), TYPING_MS);
  }

  close(): void {
    this.refreshes.cancel();
    clearTimeout(this.typingTimer);
    clearTimeout(this.refreshTimer);
  }

  /** What needs no answer shows at once. Whatever follows joins below, so no row moves under a finger. */
  private async showWhatIsKnown(): Promise<void> {
    const { question } = this;
    if (store.getSearchTerm()) return;
    const isForOrigin = store.currentSearchFieldType === SearchFieldType.Origin;
    const known = [
      AutoSuggestHelper.mapSetOnMapToAutoSuggestion(),
      ...(isForOrigin ? [await mapPositionToAutoSuggestion(null)] : []),
      ...AutoSuggestHelper.getFavoriteSuggestions('', null),
    ];
    if (!this.listedFor) this.show(known, question);
  }

  private async refresh(): Promise<void> {
    const { question } = this;
    const isLatest = this.refreshes.begin();
    this.isRefreshing = this.listedFor !== question;
    // A phone sends only a few calls at a time: on a slow network, those for older texts would stand before
    // the ones that count.
    await Promise.race([Promise.allSettled([this.lastSearch]), delay(MOST_HOLD_MS)]);
    if (!isLatest() || question !== this.question) return;

    this.lastSearch = store.getSearchSuggestions();
    const suggestions = await this.lastSearch;
    if (isLatest()) this.show(suggestions, question);
  }

  private show(suggestions: readonly AutoSuggestion[], question: string): void {
    this.found = suggestions;
    this.listedFor = question;
    this.isRefreshing = false;
  }
}

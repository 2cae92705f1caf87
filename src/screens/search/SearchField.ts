import { makeAutoObservable, observableRef } from 'mobx';
import { LatestCall } from '@/app/LatestCall';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';

/** One end of the trip that the rider searches for. */
export class SearchField {
  searchTerm = '';
  selectedSuggestion: AutoSuggestion | null = null;
  /** The named centre of the home map, which becomes the choice when the rider confirms it. */
  mapRegionSuggestion: AutoSuggestion | null = null;

  readonly mapRegionCalls = new LatestCall();

  constructor() {
    makeAutoObservable(this, {
      selectedSuggestion: observableRef,
      mapRegionSuggestion: observableRef,
    });
  }

  clear(): void {
    this.searchTerm = '';
    this.selectedSuggestion = null;
    this.setMapRegionSuggestion(null);
  }

  /** The newest one stays: what is still being looked up comes too late. */
  setMapRegionSuggestion(suggestion: AutoSuggestion | null): void {
    this.mapRegionCalls.cancel();
    this.mapRegionSuggestion = suggestion;
  }
}

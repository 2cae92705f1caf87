import { makeAutoObservable, observableRef } from 'mobx';
import { demandRecord } from '@/app/answers/demandRecord';
import { keepUnchanged } from '@/app/answers/keepUnchanged';
import { handleSilently } from '@/app/errors/handleSilently';
import { LatestRiderCall } from '@/app/signin/LatestRiderCall';
import type { PersistedStore } from '@/app/persistence/PersistedStore';
import {
  isFlag,
  isId,
  isPoint,
  isText,
  listOf,
  optional,
  recordWith,
  valueOf,
} from '@/app/persistence/storedFields';
import { getFavoriteLocations } from '@/app/requests/favoriteLocations';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';

/** The rider's favourite places, as the platform lists them. */
export class FavoriteStoreClass implements PersistedStore {
  readonly name = 'FavoriteLocationStore';
  readonly storedFields = { favorites: listOf(isFavorite), wasAsked: valueOf(isFlag) };

  favorites: readonly FavoriteLocation[] = [];
  /** Whether the platform was asked for this rider's places, be it without success. */
  wasAsked = false;

  private readonly latest = new LatestRiderCall();

  constructor() {
    makeAutoObservable(this, { favorites: observableRef }, { autoBind: true });
  }

  /** Before, nobody can say that the rider has no home yet. */
  get areKnown(): boolean {
    return this.wasAsked || this.favorites.length > 0;
  }

  get hasHomeSet(): FavoriteLocation | undefined {
    return this.filterByType(FavoriteLocationType.Home)[0];
  }

  get hasWorkSet(): FavoriteLocation | undefined {
    return this.filterByType(FavoriteLocationType.Work)[0];
  }

  get otherFavorites(): FavoriteLocation[] {
    const own: FavoriteLocationType[] = [FavoriteLocationType.Home, FavoriteLocationType.Work];
    return this.favorites.filter(({ type }) => !own.includes(type));
  }

  filterByType(type: FavoriteLocationType): FavoriteLocation[] {
    return this.favorites.filter((favorite) => favorite.type === type);
  }

  findById(id: string): FavoriteLocation | undefined {
    return this.favorites.find((favorite) => favorite.id === id);
  }

  /** Takes over a favourite that the platform has saved. It stands last until the next refresh. */
  updateWithNewFavorite(saved: FavoriteLocation): void {
    const { id } = demandRecord(saved);
    this.change([...this.favorites.filter((favorite) => favorite.id !== id), saved]);
  }

  remove(id: string): void {
    this.change(this.favorites.filter((favorite) => favorite.id !== id));
  }

  clear(): void {
    this.favorites = [];
    this.wasAsked = false;
  }

  async fetchFavoriteLocations(): Promise<void> {
    const isWanted = this.latest.begin();
    try {
      const favorites = await getFavoriteLocations();
      if (favorites && isWanted()) this.setFavorites(favorites);
    } catch (error) {
      handleSilently(error);
    } finally {
      if (isWanted()) this.setAsked();
    }
  }

  private change(favorites: readonly FavoriteLocation[]): void {
    // An answer that is on its way doesn't know of the change.
    this.latest.cancel();
    this.favorites = favorites;
    this.wasAsked = true;
  }

  private setAsked(): void {
    this.wasAsked = true;
  }

  private setFavorites(favorites: readonly FavoriteLocation[]): void {
    this.favorites = keepUnchanged(this.favorites, favorites);
  }
}

const isFavorite = recordWith({
  id: isId,
  location: isPoint,
  name: optional(isText),
  address: optional(isText),
});

export const FavoriteLocationStore = new FavoriteStoreClass();

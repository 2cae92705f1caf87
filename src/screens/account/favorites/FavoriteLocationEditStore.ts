import { makeAutoObservable, observableRef } from 'mobx';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import {
  createFavoriteLocation,
  deleteFavoriteLocation,
  type FavoriteDraft,
  noteFavoritesShown,
  updateFavoriteLocation,
} from '@/app/requests/favoriteLocations';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';

export const EditMode = { NEW: 'new', EDIT: 'edit' } as const;
export type EditMode = (typeof EditMode)[keyof typeof EditMode];

/** One favourite place while the rider adds or changes it. Every screen makes its own. */
export class FavoriteLocationEditStore {
  editMode: EditMode = EditMode.NEW;
  isSaving = false;
  isDeleting = false;
  data: FavoriteDraft = getDefaultData();

  constructor() {
    makeAutoObservable(this, { data: observableRef }, { autoBind: true });
  }

  init(favorite?: FavoriteDraft): void {
    this.editMode = favorite?.id ? EditMode.EDIT : EditMode.NEW;
    this.data = { ...getDefaultData(), ...favorite };
    if (this.editMode === EditMode.NEW) noteFavoritesShown(FavoriteLocationStore.favorites);
  }

  set(changes: FavoriteDraft): void {
    this.data = { ...this.data, ...changes };
  }

  async setAndSaveLocation(changes: FavoriteDraft): Promise<void> {
    this.set(changes);
    await this.save();
  }

  async save(): Promise<void> {
    const { editMode, data } = this;
    const isCurrent = AuthenticatorHelper.beginSession();
    this.setSaving(true);
    try {
      const saved = await (editMode === EditMode.EDIT && data.id
        ? updateFavoriteLocation(data.id, data)
        : createFavoriteLocation(data, FavoriteLocationStore.favorites));
      if (isCurrent()) FavoriteLocationStore.updateWithNewFavorite(saved);
    } finally {
      this.setSaving(false);
    }
  }

  async delete(): Promise<void> {
    const { id } = this.data;
    if (!id) return;

    const isCurrent = AuthenticatorHelper.beginSession();
    this.setDeleting(true);
    try {
      await deleteFavoriteLocation(id);
      if (isCurrent()) FavoriteLocationStore.remove(id);
    } finally {
      this.setDeleting(false);
    }
  }

  private setSaving(isSaving: boolean): void {
    this.isSaving = isSaving;
  }

  private setDeleting(isDeleting: boolean): void {
    this.isDeleting = isDeleting;
  }
}

const getDefaultData = (): FavoriteDraft => ({ type: FavoriteLocationType.Other });

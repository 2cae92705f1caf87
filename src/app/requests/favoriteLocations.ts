import { pathSegment } from '@/api-client/agent/pathSegment';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { Resources } from '@/domain/enumerations/Resources';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { LegacyApiClient } from './LegacyApiClient';
import { PagedDataHelper } from './PagedDataHelper';
import { sendChange } from './sendChange';

/** A favourite as the rider has it so far. */
export type FavoriteDraft = Partial<FavoriteLocation>;

/** Adds a favourite. The known ones tell it apart when its answer gets lost. */
export const createFavoriteLocation = (
  draft: FavoriteDraft,
  isKnown: (id: string) => boolean,
): Promise<FavoriteLocation> =>
  sendChange(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      const path = Resources.FavoriteLocations;
      const answer = await LegacyApiClient.post<FavoriteLocation>(token, path, draft);
      return demandRecord(answer?.body);
    },
    async () =>
      (await listFavorites()).find((saved) => !isKnown(saved.id) && hasSameWords(saved, draft)),
  );

/** Takes the whole record, with what the app doesn't know of it. */
export const updateFavoriteLocation = (
  id: string,
  favorite: FavoriteDraft,
): Promise<FavoriteLocation> =>
  sendChange(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      const answer = await LegacyApiClient.patch<FavoriteLocation>(token, pathOf(id), favorite);
      return demandRecord(answer?.body);
    },
    async () =>
      (await listFavorites()).find((saved) => saved.id === id && hasSameWords(saved, favorite)),
  );

export const deleteFavoriteLocation = (id: string): Promise<unknown> =>
  sendChange<unknown>(
    async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      return demandRecord(await LegacyApiClient.delete(token, pathOf(id)), 'status');
    },
    async () => !(await listFavorites()).some((saved) => saved.id === id),
  );

const pathOf = (id: string) => `${Resources.FavoriteLocations}/${pathSegment(id)}`;

const listFavorites = () =>
  PagedDataHelper.getDataWithPagination<FavoriteLocation>(Resources.FavoriteLocations, {});

const WORDS = ['type', 'name', 'address', 'locationNotes'] as const;
const hasSameWords = (saved: FavoriteDraft, draft: FavoriteDraft) =>
  WORDS.every((word) => (saved[word] ?? '') === (draft[word] ?? ''));

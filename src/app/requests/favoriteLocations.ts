import type { ListPage } from '@/api-client/agent/ListPage';
import { pathSegment } from '@/api-client/agent/pathSegment';
import { demandRecord } from '@/app/answers/demandRecord';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { Resources } from '@/domain/enumerations/Resources';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { ChangeOnce } from './ChangeOnce';
import { LegacyApiClient } from './LegacyApiClient';
import { PAGE_LIMIT, PagedDataHelper } from './PagedDataHelper';
import { sendChange } from './sendChange';

/** A favourite as the rider has it so far. */
export type FavoriteDraft = Partial<FavoriteLocation>;

/** One page: the app shows no more. Nothing when the platform can't be reached. */
export async function getFavoriteLocations(): Promise<FavoriteLocation[] | undefined> {
  const token = AuthenticatorHelper.getUserOrgToken();
  const path = Resources.FavoriteLocations;
  const query = { limit: PAGE_LIMIT };
  const answer = await LegacyApiClient.get<ListPage<FavoriteLocation>>(token, path, query);
  return answer && demandRecord(answer.body, 'data').data;
}

const creations = new ChangeOnce<FavoriteLocation>();

/**
 * Adds a favourite to the known ones. One that an earlier try added, though no answer came, isn't
 * added again: it gets what the rider has written since.
 */
export function createFavoriteLocation(
  draft: FavoriteDraft,
  known: readonly FavoriteLocation[],
): Promise<FavoriteLocation> {
  const purpose = getPurpose(draft);
  return creations.make({
    purpose,
    known,
    list: async () => filterByPurpose(await listFavorites(), purpose),
    send: async () => {
      const token = AuthenticatorHelper.getUserOrgToken();
      const path = Resources.FavoriteLocations;
      const answer = await LegacyApiClient.post<FavoriteLocation>(token, path, draft);
      return demandRecord(answer?.body);
    },
    complete: (added) => updateFavoriteLocation(added.id, { ...added, ...draft }),
  });
}

/** For when the rider begins a new favourite and sees these: none of them is the one they want. */
export const noteFavoritesShown = (favorites: readonly FavoriteLocation[]): void =>
  creations.noteShown((purpose) => filterByPurpose(favorites, purpose));

const filterByPurpose = (favorites: readonly FavoriteLocation[], purpose: unknown) =>
  favorites.filter((favorite) => getPurpose(favorite) === purpose);

/** The form changes neither the address nor, as a rule, the type. */
const getPurpose = ({ type, address, name }: FavoriteDraft): string =>
  JSON.stringify([AuthenticatorHelper.accountId, type, address || name]);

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

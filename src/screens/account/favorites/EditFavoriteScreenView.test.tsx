import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { runInAction } from 'mobx';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { FavoriteScreenStateType } from '@/app/navigation/FavoriteScreenStateType';
import { deleteFavoriteLocation, updateFavoriteLocation } from '@/app/requests/favoriteLocations';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import type { FavoriteLocation } from '@/domain/records/FavoriteLocation';
import { EditFavoriteScreenView } from './EditFavoriteScreenView';

jest.mock('@/app/requests/favoriteLocations');
jest.mock('@/app/alerts/askBeforeEnding', () => ({
  askBeforeEnding: ({ onConfirm }: Parameters<typeof askBeforeEnding>[0]) => void onConfirm(),
}));

test('a place is not saved while it is being deleted', async () => {
  AuthenticatorHelper.setUserOrgToken('token');
  const pool = { id: 'pool', name: 'Pool', type: 'gym' } as FavoriteLocation;
  runInAction(() => FavoriteLocationStore.updateWithNewFavorite(pool));
  jest.mocked(deleteFavoriteLocation).mockReturnValue(new Promise(() => {}));
  await render(
    <EditFavoriteScreenView
      params={{ state: FavoriteScreenStateType.Edit, favoriteId: pool.id }}
      handleDismiss={() => {}}
    />,
  );

  await act(async () => fireEvent.press(screen.getByTestId('favoriteDelete')));
  await act(async () => fireEvent.press(screen.getByTestId('favoriteConfirm')));
  expect(deleteFavoriteLocation).toHaveBeenCalledTimes(1);
  expect(updateFavoriteLocation).not.toHaveBeenCalled();
});

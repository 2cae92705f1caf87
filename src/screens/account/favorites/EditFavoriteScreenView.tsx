import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { askBeforeEnding } from '@/app/alerts/askBeforeEnding';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import { FavoriteLocationStore } from '@/app/favorites/FavoriteLocationStore';
import { FavoriteScreenStateType } from '@/app/navigation/FavoriteScreenStateType';
import type { FavoriteDraft } from '@/app/requests/favoriteLocations';
import { st } from '@/app/texts/st';
import { FavoriteLocationType } from '@/domain/enumerations/FavoriteLocationType';
import { areNotesOffered } from '@/screens/search/notes/areNotesOffered';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { FormScreen } from '@/ui/fields/FormScreen';
import { FormTextField } from '@/ui/fields/FormTextField';
import { CancelButton } from '@/ui/buttons/CancelButton';
import { useOneChange } from '@/ui/state/useOneChange';
import { Text } from '@/ui/text/Text';
import type { EditFavoriteParams } from './EditFavoriteScreen';
import { EditMode, FavoriteLocationEditStore } from './FavoriteLocationEditStore';
import { FavoriteTypeSelector } from './FavoriteTypeSelector';

interface Props {
  params: EditFavoriteParams;
  /** Closes the screen, once what the rider asked for is done. */
  handleDismiss: () => void;
}

/** Names a favourite place, with notes for the driver and a glyph. */
export const EditFavoriteScreenView = observer(({ params, handleDismiss }: Props) => {
  const [store] = useState(() => createStore(params));
  const [initialNotes] = useState(store.data.locationNotes);
  const [isTyping, setIsTyping] = useState(false);
  const typing = { onFocus: () => setIsTyping(true), onBlur: () => setIsTyping(false) };

  const { name, address, type, locationNotes } = store.data;
  const isNew = params.state === FavoriteScreenStateType.New;
  const hasNotes = areNotesOffered();

  // One at a time: the place can't be saved while it is being deleted.
  const { change } = useOneChange<'save' | 'delete'>();

  const save = () =>
    change('save', async () => {
      await store.save();
      await showConfirmation({ text: isNew ? texts.addConfirmation() : texts.editConfirmation() });
      if (hasNotes) {
        AnalyticsHelper.track(EventName.FavoriteLocationCreated, {
          isNew,
          hasNote: !!locationNotes,
          changedNote: locationNotes !== initialNotes,
        });
      }
      handleDismiss();
    });

  const deleteFavorite = () =>
    change('delete', async () => {
      await store.delete();
      await showConfirmation({ text: texts.deleteConfirmation() });
      handleDismiss();
    });

  const askToDelete = () =>
    askBeforeEnding({
      title: texts.deleteFavorite(),
      message: texts.deleteAlertText(),
      button: texts.deleteButton(),
      onConfirm: deleteFavorite,
    });

  return (
    <FormScreen
      testID="favoritesView"
      end={
        <>
          {!!store.data.id && (
            <CancelButton
              title={texts.deleteFavorite()}
              onPress={askToDelete}
              loading={store.isDeleting}
              disabled={store.isSaving}
              testID="favoriteDelete"
            />
          )}
          <PrimaryButton
            title={store.editMode === EditMode.EDIT ? texts.save() : st.common.buttonConfirm()}
            onPress={save}
            loading={store.isSaving}
            disabled={store.isDeleting}
            testID="favoriteConfirm"
          />
        </>
      }
    >
      {!!address && <Text>{address}</Text>}
      <FormTextField
        {...typing}
        fieldKey="favoriteLocationName"
        // The address takes the name's place in lists.
        label={isTyping || name || !address ? texts.editNameLabel() : address}
        value={name ?? ''}
        onChange={(text) => store.set({ name: text })}
        returnKeyType={hasNotes ? 'next' : 'done'}
      />
      {hasNotes && (
        <FormTextField
          {...typing}
          fieldKey="locationNotes"
          label={texts.locationNotesLabel()}
          hint={texts.locationNotesHint()}
          value={locationNotes ?? ''}
          onChange={(text) => store.set({ locationNotes: text })}
          multiline
          submitBehavior="blurAndSubmit"
        />
      )}
      <FavoriteTypeSelector selected={type} onPress={(chosen) => store.set({ type: chosen })} />
    </FormScreen>
  );
});

const texts = st.screens.favorites;

function createStore(params: EditFavoriteParams): FavoriteLocationEditStore {
  const store = new FavoriteLocationEditStore();
  store.init(
    params.state === FavoriteScreenStateType.Edit
      ? FavoriteLocationStore.findById(params.favoriteId)
      : startFavorite(params),
  );
  return store;
}

function startFavorite({
  type = FavoriteLocationType.Other,
  longitude,
  latitude,
  address,
}: Extract<EditFavoriteParams, { address: string }>): FavoriteDraft {
  const names: Partial<Record<FavoriteLocationType, string>> = {
    [FavoriteLocationType.Home]: texts.homeTitle(),
    [FavoriteLocationType.Work]: texts.workTitle(),
  };
  return {
    location: { type: 'Point', coordinates: [longitude, latitude] },
    address,
    type,
    name: names[type] ?? address,
  };
}

import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { AnalyticsHelper } from '@/app/analytics/AnalyticsHelper';
import { EventName } from '@/app/analytics/EventName';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { useEffectEvent } from '@/ui/state/useEffectEvent';
import { getNoteAction } from './getNoteAction';
import type { LocationNoteType } from './LocationNoteType';
import { LocationNotesView } from './LocationNotesView';

interface LocationNotesParams {
  setNote: (note: string | null) => void;
  /** The place that the note is about. */
  address: string;
  note?: string | null;
  type: LocationNoteType;
  screenTitle: string;
  /** Whoever opened the screen, for the analytics. */
  mixpanelScreenName: string;
}
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.LocationNotes]: LocationNotesParams;
    }
  }
}

/** How the driver finds the rider, or the place to let them out. */
export const LocationNotesScreen = () => {
  const navigation = useNavigation();
  const { params } = useRoute<RouteOf<typeof ScreenName.LocationNotes>>();
  const [initialNote] = useState(params.note ?? null);
  const [note, setNote] = useState(initialNote);

  const trackLeaving = useEffectEvent(() =>
    AnalyticsHelper.track(EventName.LocationNoteAction, {
      action: getNoteAction(initialNote, note),
      noteType: params.type,
      hasNote: !!note,
      screen: params.mixpanelScreenName,
    }),
  );
  useEffect(() => navigation.addListener('beforeRemove', () => trackLeaving()), [navigation]);

  const handleSave = () => {
    params.setNote(note);
    navigation.goBack();
  };

  return (
    <LocationNotesView
      address={params.address}
      type={params.type}
      note={note ?? ''}
      onChangeNote={setNote}
      onSave={handleSave}
    />
  );
};

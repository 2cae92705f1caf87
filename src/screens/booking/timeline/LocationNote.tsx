import { useNavigation } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { EstimateInputStore } from '@/app/booking/EstimateInputStore';
import { ScreenName } from '@/app/navigation/ScreenName';
import { st } from '@/app/texts/st';
import { areNotesOffered } from '@/screens/search/notes/areNotesOffered';
import { LocationNoteType } from '@/screens/search/notes/LocationNoteType';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { WebColors } from '@/ui/theme/WebColors';

interface Props {
  note?: string | null;
  type: LocationNoteType;
  /** When given, the rider can write the note. */
  estimateInputStore?: EstimateInputStore;
  address?: string;
  customStyle?: StyleProp<ViewStyle>;
}

/** What the rider tells the driver about a place. */
export const LocationNote = observer(
  ({ note, type, estimateInputStore, address = '', customStyle }: Props) => {
    if (!areNotesOffered() || (!note && !estimateInputStore)) return null;

    return (
      <View style={[styles.block, customStyle]}>
        {!!note && (
          <Text
            s14
            style={{ color: WebColors.contentTertiary }}
            numberOfLines={2}
            aria-label={`${texts[type].name()}: ${note}`}
          >
            {note}
          </Text>
        )}
        {estimateInputStore && (
          <EditButton note={note} type={type} address={address} store={estimateInputStore} />
        )}
      </View>
    );
  },
);

const EditButton = ({
  note,
  type,
  address,
  store,
}: Pick<Props, 'note' | 'type'> & { address: string; store: EstimateInputStore }) => {
  const navigation = useNavigation();
  const title = note ? texts[type].edit() : texts[type].add();

  const handlePress = () =>
    navigation.navigate(ScreenName.LocationNotes, {
      setNote: type === LocationNoteType.Pickup ? store.setPickupNote : store.setDropoffNote,
      address,
      note,
      type,
      screenTitle: title,
      mixpanelScreenName: 'Estimate Timeline',
    });
  return (
    <TextButton
      role="button"
      text={note ? title : `+ ${title}`}
      textVariant="smInteractive"
      accessibilityLabel={title}
      onPress={handlePress}
    />
  );
};

const { locationNotes } = st.screens;
const texts = {
  [LocationNoteType.Pickup]: {
    name: locationNotes.pickupNote,
    add: locationNotes.addPickupNote,
    edit: locationNotes.editPickupNote,
  },
  [LocationNoteType.Dropoff]: {
    name: locationNotes.dropoffNote,
    add: locationNotes.addDropoffNote,
    edit: locationNotes.editDropoffNote,
  },
};

const styles = StyleSheet.create({ block: { marginTop: 4 } });

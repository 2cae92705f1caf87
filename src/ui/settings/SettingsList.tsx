import { observer } from 'mobx-react-lite';
import { type ReactElement, type ReactNode, useState } from 'react';
import {
  FlatList,
  type ImageSourcePropType,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
} from 'react-native';
import { colors } from '@/ui/theme/colors';
import { OrganizationItem } from './OrganizationItem';
import { SelectItem } from './SelectItem';
import { SettingsActionItem } from './SettingsActionItem';
import { SettingsListItem } from './SettingsListItem';
import { SettingsListItemType } from './SettingsListItemType';

export interface SettingsListRow {
  /** Unique in its list; a press hands it on. */
  id: string;
  type: SettingsListItemType;
  title: string;
  subTitle?: string;
  /** Leaves a gap above the row, which starts a new block. */
  withHeader?: boolean;

  // For rows that lead somewhere.
  titleColor?: string;
  image?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
  /** Wins over the image. */
  iconComponent?: ReactNode;
  titleImage?: ImageSourcePropType;

  /** The title's colour in a row that does something at once. */
  color?: string;

  /** Whether a row to select is the chosen one. */
  value?: boolean;

  // For rows of organisations.
  logo?: ImageSourcePropType;
  isTestOnly?: boolean;
}

interface Props {
  data: SettingsListRow[];
  /**
   * A row to select takes one press, until another row is pressed. Whoever couldn't do what was chosen
   * gives the list a new `key`, or the rider can't try again.
   */
  onPressItem: (id: string) => unknown;
  /** Keeps rows that lead somewhere from being pressed; the last pressed one shows a spinner. */
  loading?: boolean;
  /** Called when the list is pulled down; without it the list can't be. */
  onRefresh?: () => void;
  listHeaderComponent?: ReactElement;
  listFooterComponent?: ReactElement;
}

/** The app's menus: rows in blocks, with one handler for all. */
export const SettingsList = observer(
  ({
    data,
    onPressItem,
    loading = false,
    onRefresh,
    listHeaderComponent,
    listFooterComponent,
  }: Props) => {
    const [pressedId, setPressedId] = useState<string>();

    const handlePress = (id: string) => {
      setPressedId(id);
      return onPressItem(id);
    };

    const renderRow = (row: SettingsListRow) => {
      const isPressed = pressedId === row.id;

      switch (row.type) {
        case SettingsListItemType.Select:
          return <SelectItem {...row} loading={isPressed} onPressItem={handlePress} />;
        case SettingsListItemType.Organization:
          return <OrganizationItem {...row} loading={isPressed} onPressItem={handlePress} />;
        case SettingsListItemType.Action:
          return <SettingsActionItem {...row} testID={row.title} onPressItem={handlePress} />;
        default:
          return (
            <SettingsListItem
              {...row}
              loading={loading && pressedId !== undefined}
              selected={isPressed}
              onPressItem={handlePress}
            />
          );
      }
    };

    return (
      <FlatList
        data={data}
        extraData={{ loading, pressedId }}
        keyExtractor={(row) => row.id}
        renderItem={({ item }) => renderRow(item)}
        ListHeaderComponent={listHeaderComponent}
        ListFooterComponent={listFooterComponent}
        onRefresh={onRefresh}
        refreshing={loading}
        style={styles.list}
      />
    );
  },
);

const styles = StyleSheet.create({ list: { backgroundColor: colors.gray4 } });

import { useState } from 'react';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { Images } from '@/ui/pictures/Images';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { colors } from '@/ui/theme/colors';

const { Action, List, Organization, Select } = SettingsListItemType;

const ROWS: SettingsListRow[] = [
  {
    id: 'scheduled',
    type: List,
    title: 'Scheduled Trips',
    iconComponent: <FontAwesomeIconWrapper icon="calendar" color={colors.textDark} />,
  },
  { id: 'past', type: List, title: 'Past Trips', image: Images.pastTrips },
  { id: 'pass', type: List, title: 'Monthly pass', subTitle: 'Valid until May 31, 2026' },
  { id: 'city', type: Organization, title: 'Pelimo City Transit', logo: Images.loginLogo },
  {
    id: 'test',
    type: Organization,
    title: 'Harbour Line',
    subTitle: 'Logged in',
    logo: Images.loginLogo,
    isTestOnly: true,
  },
  { id: 'signOut', type: Action, title: 'Sign Out', color: colors.red50, withHeader: true },
];

export const SettingsSection = () => {
  const [chosen, setChosen] = useState('card');
  const choices = ['card', 'cash'].map((id) => ({
    id,
    type: Select,
    title: `Pay by ${id}`,
    value: id === chosen,
    withHeader: id === 'card',
  }));

  return (
    <SettingsList
      data={[...ROWS, ...choices]}
      onPressItem={(id) => choices.some((choice) => choice.id === id) && setChosen(id)}
      loading
    />
  );
};

/*
 * Shows the developer menu as a settings list. The list reports a press by the id of its row, and
 * the view turns that id into one of its callbacks or into a test error.
 */
import { OS } from '@/device/os';
import { OsType } from '@/domain/enumerations/OsType';
import { VersionFooter } from '@/screens/account/VersionFooter';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';
import { DeveloperMenuItem } from './DeveloperMenuItem';

interface Props {
  handleNavigateHostSelect: () => void;
  handleNavigateReviewerLogin: () => void;
}

export const DeveloperMenuView = ({
  handleNavigateHostSelect,
  handleNavigateReviewerLogin,
}: Props) => {
  // Nobody awaits this, so that the test error stays unhandled.
  const handlePress = async (id: string) => {
    // The ids differ, so at most one of these conditions holds, and an unknown id does nothing.
    if (id === DeveloperMenuItem.HostSelect) handleNavigateHostSelect();
    if (id === DeveloperMenuItem.ReviewerLogin) handleNavigateReviewerLogin();
    if (id === DeveloperMenuItem.TriggerError) {
      throw new Error('This is an unhandled test error triggered from Developer Menu');
    }
  };

  return (
    <SettingsList data={rows} onPressItem={handlePress} listFooterComponent={<VersionFooter />} />
  );
};

/**
 * Filtered once, while the module loads: three rows on the phone, two on the web, where the
 * reviewer login is left out.
 */
const rows: SettingsListRow[] = [
  {
    id: DeveloperMenuItem.HostSelect,
    title: 'Host Settings',
    type: SettingsListItemType.List,
    withHeader: true,
  },
  {
    id: DeveloperMenuItem.TriggerError,
    title: 'Trigger Unhandled Error',
    type: SettingsListItemType.Action,
    withHeader: true,
  },
  {
    id: DeveloperMenuItem.ReviewerLogin,
    title: 'Reviewer Login',
    type: SettingsListItemType.Action,
    withHeader: true,
  },
].filter(({ id }) => OS !== OsType.Web || id !== DeveloperMenuItem.ReviewerLogin);

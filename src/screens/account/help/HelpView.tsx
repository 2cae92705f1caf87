import { observer } from 'mobx-react-lite';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { SettingsList, type SettingsListRow } from '@/ui/settings/SettingsList';
import { SettingsListItemType } from '@/ui/settings/SettingsListItemType';

const GUIDE = 'guide';
const FAQ = 'faq';

/** The guide for new riders, and the organisation's own pages. */
export const HelpView = observer(
  ({ handleNavigateOnboarding }: { handleNavigateOnboarding: () => void }) => {
    const { name: organizationName = '', faqUrl } = AuthenticatorHelper.organization ?? {};

    const rows: SettingsListRow[] = [
      { id: GUIDE, title: texts.onboardingOptionTitle(), type: SettingsListItemType.List },
    ];
    if (faqUrl) {
      const title = texts.faqOptionTitle({ organizationName });
      rows.push({ id: FAQ, title, type: SettingsListItemType.List });
    }

    const handlePress = (id: string) => {
      if (id === GUIDE) handleNavigateOnboarding();
      else if (faqUrl) void WebViewHelper.handleLink({ uri: faqUrl });
    };

    return <SettingsList data={rows} onPressItem={handlePress} />;
  },
);

const texts = st.screens.help;

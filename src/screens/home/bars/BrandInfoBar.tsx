/*
 * Draws a bar that greets with the organization's name and hands its FAQ address to the web view
 * callback when pressed.
 */
import { st } from '@/app/texts/st';
import type { Organization } from '@/domain/records/Organization';
import { HomeInfoBar } from './HomeInfoBar';

interface Props {
  handleNavigateWebView: (link: { uri: string }) => void;
  organization: Organization;
  disabled: boolean;
}

/** Welcomes a newcomer to the organisation's own introduction. */
export const BrandInfoBar = ({ handleNavigateWebView, organization, disabled }: Props) => {
  const { faqUrl, name } = organization;
  // A null or empty address leaves nothing to open, so no bar is drawn.
  if (!faqUrl) return null;

  return (
    <HomeInfoBar
      infoText={st.components.brandInfoBar.header({ brandName: name })}
      disabled={disabled}
      onPress={() => handleNavigateWebView({ uri: faqUrl })}
      testID="brandInfoBar"
    />
  );
};

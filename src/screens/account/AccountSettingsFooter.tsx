import { DeveloperMenuTouchable } from '@/ui/developer/DeveloperMenuTouchable';
import { VersionFooter } from './VersionFooter';

interface Props {
  handleNavigateDeveloperMenu: () => void;
}

export const AccountSettingsFooter = ({ handleNavigateDeveloperMenu }: Props) => (
  <DeveloperMenuTouchable handleNavigateDeveloperMenu={handleNavigateDeveloperMenu}>
    <VersionFooter />
  </DeveloperMenuTouchable>
);

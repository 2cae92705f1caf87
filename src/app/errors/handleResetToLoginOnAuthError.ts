import { RootNavigation } from '@/app/navigation/RootNavigation';
import { PersistentStoreManager } from '@/app/persistence/PersistentStoreManager';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { showFailure } from './showFailure';

/** Shown this much later, the alert lies above the login and not below it. */
const ALERT_DELAY_MS = 200;

export function handleResetToLoginOnAuthError(): void {
  PersistentStoreManager.clearStores();
  AuthenticatorHelper.clearOrgLoginDataList();
  RootNavigation.reset();
  const texts = st.helpers.errorHelpers;
  setTimeout(() => showFailure(texts.authAlertTitle(), texts.authAlertContent()), ALERT_DELAY_MS);
}

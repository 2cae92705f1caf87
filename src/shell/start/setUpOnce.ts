import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { pushService } from '@/device/pushService';
import { DateTime } from '@/domain/time/DateTime';
import { loadDateTimeLocale } from '@/domain/time/dateTimeLocales';
import { registerIcons } from '@/ui/icons/registerIcons';
import { setupLongTimeoutWorkaround } from './setupLongTimeoutWorkaround';

let isSetUp = false;

export function setUpOnce(): void {
  if (isSetUp) return;
  isSetUp = true;

  pushService.presentInForeground();
  registerIcons();
  const locale = LanguageHelper.getDateTimeLocale();
  loadDateTimeLocale(locale);
  DateTime.locale(locale);
  setupLongTimeoutWorkaround();
}

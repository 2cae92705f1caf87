import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import { NotificationDeliveryMethod } from '@/domain/enumerations/NotificationDeliveryMethod';
import type { Choice } from '@/ui/fields/Choice';

const { Sms, PhoneCall, Email, PushFallbackSms } = NotificationDeliveryMethod;

/** The ways in which the organisation can reach this rider. */
export function getDeliveryChoices(): Choice[] {
  const { rider } = AuthenticatorHelper;
  const has = (flag: FeatureFlag) => AuthenticatorHelper.hasFeatureFlag(flag);
  const isMissing: Partial<Record<NotificationDeliveryMethod, boolean>> = {
    [PhoneCall]: !has(FeatureFlag.VoiceNotifications) || !rider?.phoneNumber,
    [Sms]: !has(FeatureFlag.SMSRiderNotifications) || !rider?.phoneNumber,
    [Email]: !rider?.email,
    [PushFallbackSms]: true,
  };

  return Object.values(NotificationDeliveryMethod)
    .filter((method) => !isMissing[method])
    .map((value) => ({ value, label: st.enums.notificationDeliveryMethod[value]() }));
}

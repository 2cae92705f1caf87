import type { AccessibilityFeature } from '@/domain/enumerations/AccessibilityFeature';
import type { Language } from '@/domain/enumerations/Language';
import type { NotificationDeliveryMethod } from '@/domain/enumerations/NotificationDeliveryMethod';
import type { RiderType } from '@/domain/enumerations/RiderType';
import type { Count } from './Count';

export type Rider = {
  /** Also the id of the signed-in user. */
  id: string;
  firstName: string | null;
  lastName: string | null;
  email: string | null;
  phoneNumber: string | null;
  photoUrl: string | null;
  externalNumericId: number | null;
  channelPreference: NotificationDeliveryMethod | null;
  languagePreference: Language | null;
  defaultPaymentMethodId: string | null;
  defaultRiders?: Count<RiderType>[];
  defaultAccessibilityFeatures?: Count<AccessibilityFeature>[];
  /** Note to the driver with which each booking starts. */
  defaultNotes: string | null;
  /** Answers to the request's custom fields with which each booking starts. */
  defaultRequestMetadata: Record<string, unknown> | null;
  /** Answers to the rider's custom fields, by their keys. */
  metadata: Record<string, unknown> | null;
};

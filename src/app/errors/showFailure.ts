import { AlertHelper } from '@/app/alerts/AlertHelper';
import { st } from '@/app/texts/st';

/** An alert that stays until the rider has answered it. */
export const showFailure = (title: string, message?: string, onRead?: () => void): void =>
  AlertHelper.alert(title, message, [{ text: st.common.alertOk(), onPress: onRead }], {
    cancelable: false,
  });

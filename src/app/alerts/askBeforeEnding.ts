import { SECOND_TAP_MS } from '@/app/SECOND_TAP_MS';
import { st } from '@/app/texts/st';
import { AlertButtonStyle } from '@/domain/enumerations/AlertButtonStyle';
import { AlertHelper } from './AlertHelper';

interface Question {
  title: string;
  message: string;
  /** Names what happens, as in "Leave Group". */
  button: string;
  onConfirm: () => unknown;
  /** Whether a tap outside answers with no. */
  cancelable?: boolean;
}

/**
 * Asks before something of the rider's ends or is deleted. The answer may lie where the button lay that
 * asks, and many people tap twice: after a second tap the question stands there still.
 */
export function askBeforeEnding(question: Question, askedAt = Date.now()): void {
  const { title, message, button, onConfirm, cancelable = false } = question;
  const confirm = () => {
    if (Date.now() - askedAt >= SECOND_TAP_MS) void onConfirm();
    // The time runs on, or a rider who keeps pressing would never be heard.
    else askBeforeEnding(question, askedAt);
  };

  AlertHelper.alert(
    title,
    message,
    [
      { text: st.common.buttonCancel(), style: AlertButtonStyle.Cancel },
      { text: button, style: AlertButtonStyle.Destructive, onPress: confirm },
    ],
    { cancelable },
  );
}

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

/** Asks before something of the rider's ends or is deleted. */
export function askBeforeEnding({
  title,
  message,
  button,
  onConfirm,
  cancelable = false,
}: Question): void {
  AlertHelper.alert(
    title,
    message,
    [
      { text: st.common.buttonCancel(), style: AlertButtonStyle.Cancel },
      { text: button, style: AlertButtonStyle.Destructive, onPress: () => void onConfirm() },
    ],
    { cancelable },
  );
}

import type { StyleProp, TextStyle } from 'react-native';

export interface TextScale {
  /** How much larger than usual the rider has set the phone's texts. */
  useTextScale(): number;
  /**
   * The style of a text enlarged by the rider's setting, at most `limit` times. The phone's own
   * texts grow by themselves, so there it stays as it is.
   */
  scaleText(style: StyleProp<TextStyle>, limit: number): StyleProp<TextStyle>;
}

export interface Description {
  /** What the control holds, where its label doesn't tell. */
  value?: string;
  /** What pressing it does, or what is wrong with it. */
  hint?: string;
  /**
   * What names a filled field, as Android's screen reader then leaves out the field's own label: the text beside
   * it or, without one, the field itself.
   */
  labelId?: string;
}

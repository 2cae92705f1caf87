export interface Description {
  /** What the control holds, where its label doesn't tell. */
  value?: string;
  /** What pressing it does, or what is wrong with it. */
  hint?: string;
  /** The text that names a filled field: Android's screen reader then leaves out the field's own label. */
  labelId?: string;
}

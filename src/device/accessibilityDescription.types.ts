export interface Description {
  /** What the control holds, where its label doesn't tell. */
  value?: string;
  /** What pressing it does, or what is wrong with it. */
  hint?: string;
}

/**
 * The three stages of work that case statuses fall under.
 */
export const CaseStatusStage = {
  Todo: 'todo',
  InProgress: 'inProgress',
  Done: 'done',
} as const;
export type CaseStatusStage = (typeof CaseStatusStage)[keyof typeof CaseStatusStage];

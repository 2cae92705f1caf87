/**
 * Kinds of value a custom field can hold, from plain text and choices to drawings and scores; one
 * file and several are separate kinds.
 */
export const CustomFieldType = {
  Text: 'text',
  Number: 'number',
  Toggle: 'toggle',
  SingleChoice: 'singleChoice',
  MultipleChoice: 'multipleChoice',
  Date: 'date',
  Datetime: 'datetime',
  Address: 'address',
  File: 'file',
  Files: 'files',
  Drawing: 'drawing',
  NpsScore: 'npsScore',
  PassFail: 'passFail',
} as const;
export type CustomFieldType = (typeof CustomFieldType)[keyof typeof CustomFieldType];

/**
 * Comparisons a custom field query can make, in short form: GreaterThanOrEqual is 'gte'.
 */
export const CustomFieldQueryComparison = {
  Equal: 'eq',
  GreaterThan: 'gt',
  LessThan: 'lt',
  GreaterThanOrEqual: 'gte',
  LessThanOrEqual: 'lte',
} as const;
export type CustomFieldQueryComparison =
  (typeof CustomFieldQueryComparison)[keyof typeof CustomFieldQueryComparison];

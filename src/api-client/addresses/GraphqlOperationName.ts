export const GraphqlOperationName = {
  Countries: 'countries',
  Country: 'country',
} as const;
export type GraphqlOperationName = (typeof GraphqlOperationName)[keyof typeof GraphqlOperationName];

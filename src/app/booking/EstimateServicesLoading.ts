/** What the estimate store can be busy with. Beside them each service has a key of its own: its id. */
export const EstimateServicesLoading = {
  EstimateServices: 'estimate-services',
  Estimates: 'estimates',
} as const;
export type EstimateServicesLoading =
  (typeof EstimateServicesLoading)[keyof typeof EstimateServicesLoading];

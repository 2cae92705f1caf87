/** Emissions of a ride, in grams. */
export type Insights = {
  baselineCarbonEmissions: number;
  requestCarbonEmissions: number;
  totalCarbonEmissions: number;
};

/** What the ride-hailing partner would charge, in Canadian dollars. */
export type PartnerCost = {
  ride_type: string;
  estimated_cost_cents_min: number;
  estimated_cost_cents_max: number;
  estimated_duration_seconds: number;
};

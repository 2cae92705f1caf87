/**
 * Features named in a modal. The values are titles with spaces and capitals, so they can't be
 * rebuilt from the keys.
 */
export const QuibboModalFeatures = {
  LiveMessages: 'Live Messages',
  ManualIntervention: 'Manual Intervention Tools',
  VantorAIScan: 'Vantor AI Scan',
  OptimizationInsights: 'Optimization Insights',
  Workflows: 'Workflows',
} as const;
export type QuibboModalFeatures = (typeof QuibboModalFeatures)[keyof typeof QuibboModalFeatures];

export { FeatureFlag } from './FeatureFlag';
export { FeatureFlagHints } from './FeatureFlagHints';

import { FeatureFlag } from '@/app/features/FeatureFlag';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';

/** The names of accessibility needs, by feature, in the words that the organisation chose. */
export class AccessibilityFeatureHelper {
  static get singular() {
    return isRenamed() ? st.enums.alternateAccessibilityFeature : st.enums.accessibilityFeature;
  }

  static get plural() {
    return isRenamed()
      ? st.enums.alternateAccessibilityFeaturePlural
      : st.enums.accessibilityFeaturePlural;
  }
}

const isRenamed = () => AuthenticatorHelper.hasFeatureFlag(FeatureFlag.RenameAccessibilityFeatures);

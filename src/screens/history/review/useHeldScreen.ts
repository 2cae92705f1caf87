import { useNavigation, useRoute } from '@react-navigation/native';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import type { ReviewParams } from './ReviewParams';

/** Keeps the rider on a screen of the review stack until they have answered, or `useLetGo` lets go. */
export function useHeldScreen(isHeld: boolean): void {
  const navigation = useNavigation();
  const { isLeavable = false } = (useRoute().params ?? {}) as Partial<ReviewParams>;
  useNavigationPreventBackButton(() => isHeld && !isLeavable, navigation, [isHeld, isLeavable]);
}

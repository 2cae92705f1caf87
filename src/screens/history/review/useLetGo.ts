import { CommonActions, useNavigation } from '@react-navigation/native';

/**
 * Opens the ways out of all screens of the review stack. For an answer that couldn't be sent: it may
 * never be.
 */
export function useLetGo(): () => void {
  const navigation = useNavigation();
  return () =>
    navigation.dispatch((state) =>
      CommonActions.reset({
        ...state,
        routes: state.routes.map((route) => ({
          ...route,
          params: { ...route.params, isLeavable: true },
        })),
      }),
    );
}

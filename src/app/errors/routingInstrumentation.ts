import { crashReporter } from '@/device/crashReporter';

/** Crash reporting's eye on the navigator, which registers its container once it is ready. */
export const routingInstrumentation = {
  registerNavigationContainer: (container: unknown): void =>
    crashReporter.followNavigation(container),
};

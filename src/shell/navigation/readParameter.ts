import type { ScreenRoute } from '@/ui/navigation/NavigationSubscreenHeader';

/** `readParameter(route, 'group.name')`; undefined where the way ends. */
export const readParameter = ({ params }: ScreenRoute, path: string): unknown =>
  path
    .split('.')
    .reduce<unknown>((value, key) => (value as Record<string, unknown> | null)?.[key], params);

/** A header's title that comes with the route. */
export const titleFrom = (path: string) => (route: ScreenRoute) => {
  const title = readParameter(route, path);
  return typeof title === 'string' ? title : '';
};

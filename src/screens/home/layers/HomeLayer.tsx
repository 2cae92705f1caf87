import { useLocation } from 'react-router';
import { ErrorBoundary } from '@/ui/guards/ErrorBoundary';
import type { LayerContents, LayerProps } from './LayerContents';

/** Draws what the layer has at the current path. A path below a listed one doesn't match. */
export const HomeLayer = ({ contents, ...props }: LayerProps & { contents: LayerContents }) => {
  const { pathname } = useLocation();
  const Content = contents[pathname];
  if (!Content) return null;
  return (
    <ErrorBoundary key={pathname}>
      <Content {...props} />
    </ErrorBoundary>
  );
};

import { useLocation } from 'react-router';
import type { LayerContents, LayerProps } from './LayerContents';

/** Draws what the layer has at the current path. A path below a listed one doesn't match. */
export const HomeLayer = ({ contents, ...props }: LayerProps & { contents: LayerContents }) => {
  const { pathname } = useLocation();
  const Content = contents[pathname];
  return Content ? <Content {...props} /> : null;
};

import { useLocation } from 'react-router';
import type { LayerContents, LayerProps } from './LayerContents';

/** Paths match to the letter. */
export const HomeLayer = ({ contents, ...props }: LayerProps & { contents: LayerContents }) => {
  const { pathname } = useLocation();
  const Content = contents[pathname];
  return Content ? <Content {...props} /> : null;
};

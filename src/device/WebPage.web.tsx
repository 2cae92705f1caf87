import { useState } from 'react';
import type { WebPageProps } from './WebPage.types';

export const WebPage = ({ uri, loading }: WebPageProps) => {
  const [isShown, setShown] = useState(false);
  return (
    <>
      {!isShown && loading}
      <iframe
        src={uri}
        title={uri}
        // The page may do what pages do, but not take the app's place.
        sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
        onLoad={() => setShown(true)}
        style={{ border: 0, flex: 1, display: isShown ? 'block' : 'none' }}
      />
    </>
  );
};

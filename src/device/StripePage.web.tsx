import { useEffect } from 'react';
import { onFrameAddress } from './onFrameAddress.web';
import type { StripePageProps } from './StripePage.types';

export const StripePage = ({ html, onAddress }: StripePageProps) => {
  useEffect(() => onFrameAddress(onAddress), [onAddress]);

  return (
    <iframe
      srcDoc={html}
      title="Card provider"
      sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
      style={{ border: 0, flex: 1 }}
    />
  );
};

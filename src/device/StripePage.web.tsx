import { useEffect, useRef } from 'react';
import type { StripePageProps } from './StripePage.types';

/** The stand-in's script and pages tell where they lead: a browser lets nobody else see that. */
export const StripePage = ({ html, onAddress }: StripePageProps) => {
  const frame = useRef<HTMLIFrameElement>(null);

  useEffect(() => {
    const handleMessage = ({ source, data }: MessageEvent<{ navigatesTo?: string }>) => {
      if (source === frame.current?.contentWindow && data.navigatesTo) onAddress(data.navigatesTo);
    };
    window.addEventListener('message', handleMessage);
    return () => window.removeEventListener('message', handleMessage);
  }, [onAddress]);

  return (
    <iframe
      ref={frame}
      srcDoc={html}
      title="Card provider"
      sandbox="allow-forms allow-popups allow-same-origin allow-scripts"
      style={{ border: 0, flex: 1 }}
    />
  );
};

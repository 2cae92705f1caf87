/**
 * Calls with each address to which a framed page of the platform's stand-in leads: the page tells it,
 * since a browser lets nobody else see that. It doesn't matter which frame speaks: there is one at a
 * time, and `source` is null if it has gone on before this page listens.
 */
export function onFrameAddress(onAddress: (address: string) => void): () => void {
  const handleMessage = ({ data }: MessageEvent<{ navigatesTo?: string }>) => {
    if (data.navigatesTo) onAddress(data.navigatesTo);
  };
  window.addEventListener('message', handleMessage);
  return () => window.removeEventListener('message', handleMessage);
}

import { useEffect } from 'react';
import { screenReader } from '@/device/screenReader';

/** Has a screen reader say a text when it comes up, and each time it changes. */
export function useAnnouncement(text: string | false): void {
  useEffect(() => {
    if (text) screenReader.announce(text);
  }, [text]);
}

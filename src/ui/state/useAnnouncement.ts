import { useEffect, useState } from 'react';
import { screenReader } from '@/device/screenReader';
import { SLIDES_IN_MS } from '@/ui/navigation/useReadingStart';

/** By then a screen reader has been taken to where a new screen begins (`useReadingStart`). */
const READING_BEGINS_MS = SLIDES_IN_MS + 200;

/**
 * Has a screen reader say a text when it comes up, and each time it changes. What a new screen has to
 * say waits until the reader has got there: that move would cut it off.
 */
export function useAnnouncement(text: string | false): void {
  const [openedMs] = useState(() => Date.now());

  useEffect(() => {
    if (!text) return;

    const waitMs = openedMs + READING_BEGINS_MS - Date.now();
    if (waitMs <= 0) return screenReader.announce(text);

    const timer = setTimeout(() => screenReader.announce(text), waitMs);
    return () => clearTimeout(timer);
  }, [text, openedMs]);
}

import { useEffect, useState } from 'react';
import type { AutoSuggestion } from '@/app/suggestions/AutoSuggestion';
import { screenReader } from '@/device/screenReader';
import { getDetails } from './getDetails';

const REST_MS = 1000;

/**
 * Whoever can't see the list hears its first row once they have stopped typing. Earlier, it would be
 * lost among the letters that the screen reader says.
 */
export function useSpokenFirstPlace(typedText: string, firstPlace?: AutoSuggestion): void {
  const [restingText, setRestingText] = useState('');
  useEffect(() => {
    const timer = setTimeout(() => setRestingText(typedText), REST_MS);
    return () => clearTimeout(timer);
  }, [typedText]);

  const isDue = !!typedText && restingText === typedText && !!firstPlace;
  const row = isDue && [firstPlace.name, getDetails(firstPlace)].filter(Boolean).join(', ');
  useEffect(() => {
    if (row) screenReader.announce(row);
  }, [row]);
}

import { useEffect, useRef, useState } from 'react';
import { handleSilently } from '@/app/errors/handleSilently';

/** One press at a time may wait for an answer before it leads on; none does once its screen is gone. */
export function usePendingPress() {
  const [pendingKey, setPendingKey] = useState<string | null>(null);
  const isShown = useRef(false);

  useEffect(() => {
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);

  const leadOnWith = async <Answer>(
    key: string,
    answer: Promise<Answer>,
    leadOn: (answer: Answer) => void,
  ): Promise<void> => {
    setPendingKey(key);
    try {
      const given = await answer;
      if (isShown.current) leadOn(given);
    } catch (error) {
      handleSilently(error);
    } finally {
      setPendingKey(null);
    }
  };

  return { pendingKey, leadOnWith };
}

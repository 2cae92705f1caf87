import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { Adjustable } from './adjustable.types';

/** The browser's way to step a slider are the arrow keys. */
export const adjustable = ({
  label,
  value,
  onIncrement,
  onDecrement,
}: Adjustable): BrowserProps => ({
  role: 'slider',
  tabIndex: 0,
  'aria-label': label,
  'aria-valuenow': value,
  onKeyDown: (event) => {
    if (event.target !== event.currentTarget) return;
    const step = STEPS[event.key];
    if (!step) return;
    event.preventDefault();
    (step > 0 ? onIncrement : onDecrement)();
  },
});

type BrowserProps = ViewProps & { onKeyDown: (event: KeyboardEvent) => void };

const STEPS: Record<string, number | undefined> = {
  ArrowUp: 1,
  ArrowRight: 1,
  ArrowDown: -1,
  ArrowLeft: -1,
};

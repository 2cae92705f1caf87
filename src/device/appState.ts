import { AppState } from 'react-native';

/** Whether the rider is looking at the app right now. */
export const isInForeground = (): boolean => AppState.currentState === 'active';

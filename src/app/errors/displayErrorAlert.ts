import { st } from '@/app/texts/st';
import { readFailure } from './readFailure';
import { showFailure } from './showFailure';

/** Tells the rider what the server said, else what the error says itself. */
export const displayErrorAlert = (error: unknown): void =>
  showFailure(st.helpers.errorHelpers.generalAlertTitle(), readFailure(error).message);

import { st } from '@/app/texts/st';
import { showFailure } from './showFailure';

/** For what a rider asked for and no answer came: `handleError` keeps quiet about that. */
export const showNoAnswer = (): void => {
  showFailure(st.helpers.errorHelpers.generalAlertTitle(), st.errors.networkError());
};

import { showFailure } from '@/app/errors/showFailure';
import { st } from '@/app/texts/st';

export const alertInvalidPhoneNumber = (): void => {
  const texts = st.screens.setPhoneNumber;
  showFailure(texts.phoneAlertTitle(), texts.phoneAlertContent());
};

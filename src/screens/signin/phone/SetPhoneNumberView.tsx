import type { ComponentProps } from 'react';
import { st } from '@/app/texts/st';
import { PhoneNumberForm } from './PhoneNumberForm';

type Props = Pick<
  ComponentProps<typeof PhoneNumberForm>,
  'handleValidatePhoneNumber' | 'handleInvalidPhoneNumber'
>;

/** Asks for a phone number, to sign in with it or to add it to the rider's record. */
export const SetPhoneNumberView = (handlers: Props) => (
  <PhoneNumberForm
    {...handlers}
    submitButtonTestId="phoneConfirmButton"
    submitButtonText={st.common.buttonConfirm()}
    inputDescription={st.screens.setPhoneNumber.phoneNumberDescription()}
  />
);

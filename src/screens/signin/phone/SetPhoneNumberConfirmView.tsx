import type { ComponentProps } from 'react';
import { st } from '@/app/texts/st';
import { ConfirmPhoneNumberForm } from './ConfirmPhoneNumberForm';

type Props = Omit<ComponentProps<typeof ConfirmPhoneNumberForm>, 'inputDescription'> & {
  phoneNumber: string;
};

/** Asks for the code that went to a phone, of which it names the last digits. */
export const SetPhoneNumberConfirmView = ({ phoneNumber, ...formProps }: Props) => (
  <ConfirmPhoneNumberForm
    {...formProps}
    inputDescription={st.screens.setPhoneNumberConfirm.verificationCodeDescription({
      phoneNumber: phoneNumber.slice(-4),
    })}
  />
);

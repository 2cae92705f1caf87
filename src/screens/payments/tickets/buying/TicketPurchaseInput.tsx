import { TicketPurchaseOption } from '@/app/navigation/TicketPurchaseOption';
import type { TicketConfig, TicketOption } from '@/domain/records/TicketConfig';
import { TicketPurchaseOptionsHelper } from '../TicketPurchaseOptionsHelper';
import { cleanRiderOptions } from './cleanRiderOptions';
import { RadioButtonGroupDetailed } from './RadioButtonGroupDetailed';
import type { TicketFormFields } from './TicketFormFields';
import { TicketPurchaseInputRiderOption } from './TicketPurchaseInputRiderOption';

interface Props {
  openedOption: TicketPurchaseOption | null;
  handleCloseBottomSheet: () => void;
  ticketConfiguration: TicketConfig;
  formFields: TicketFormFields;
  setFormFields: (formFields: TicketFormFields) => void;
}

/** The chooser that the rider has opened. */
export const TicketPurchaseInput = ({
  openedOption,
  handleCloseBottomSheet,
  ticketConfiguration,
  formFields,
  setFormFields,
}: Props) => {
  const { ticketOptionName, expiryOptionName } = formFields;

  const choose = (choice: TicketFormFields) => {
    const chosen = { ...formFields, ...choice };
    setFormFields({ ...chosen, riderOptionMap: cleanRiderOptions(ticketConfiguration, chosen) });
    handleCloseBottomSheet();
  };

  switch (openedOption) {
    case TicketPurchaseOption.TicketOption:
      return (
        <RadioButtonGroupDetailed
          options={TicketPurchaseOptionsHelper.getTicketOptions(ticketConfiguration).map(toChoice)}
          selected={ticketOptionName}
          onHandleSelected={(name) => choose({ ticketOptionName: name })}
        />
      );
    case TicketPurchaseOption.ExpiryOption:
      return (
        <RadioButtonGroupDetailed
          options={TicketPurchaseOptionsHelper.getExpiryOptions(ticketConfiguration, {
            ticketOptionName,
          }).map(toChoice)}
          selected={expiryOptionName}
          onHandleSelected={(name) => choose({ expiryOptionName: name })}
        />
      );
    case TicketPurchaseOption.RiderOption:
      return (
        <TicketPurchaseInputRiderOption
          riderOptionMap={cleanRiderOptions(ticketConfiguration, formFields)}
          riderOptions={ticketConfiguration.riderOptions}
          onChange={(riderOptionMap) => setFormFields({ ...formFields, riderOptionMap })}
          closeSheet={handleCloseBottomSheet}
        />
      );
    default:
      return null;
  }
};

const toChoice = ({ name, description }: TicketOption) => ({
  key: name,
  label: name,
  sublabel: description,
});

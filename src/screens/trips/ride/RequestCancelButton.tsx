import { st } from '@/app/texts/st';
import { CancelButton } from '@/ui/buttons/CancelButton';

interface Props {
  handleNavigateRequestCancellation: () => void;
  isLoading?: boolean;
}

export const RequestCancelButton = ({ handleNavigateRequestCancellation, isLoading }: Props) => (
  <CancelButton
    title={st.components.requestCard.cancelButtonTitle()}
    testID="requestCancelAction"
    loading={isLoading}
    onPress={() => handleNavigateRequestCancellation()}
  />
);

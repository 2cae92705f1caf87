import { st } from '@/app/texts/st';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';

/** The bar with the one way to take over what was picked. */
export const DoneBar = ({ onPress }: { onPress: () => void }) => (
  <ButtonWrapper>
    <PrimaryButton title={st.common.done()} onPress={onPress} />
  </ButtonWrapper>
);

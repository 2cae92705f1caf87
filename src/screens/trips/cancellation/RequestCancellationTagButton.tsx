/*
 * Draws one cancellation reason as a radio button, whose state is kept by the parent.
 */
import { st } from '@/app/texts/st';
import { RequestCancellationReason } from '@/domain/enumerations/RequestCancellationReason';
import { TagButton } from '@/ui/buttons/TagButton';

const texts = st.components.requestCancellationTagButton;

/**
 * Holds the text functions themselves, so each text is fetched when the button is drawn. Props
 * takes its reasons from these keys: one without an entry here doesn't compile.
 */
const reasonStringMap = {
  [RequestCancellationReason.AlternativeMethod]: texts.alternativeMethod,
  [RequestCancellationReason.LateDriver]: texts.lateDriver,
  [RequestCancellationReason.ScheduleChange]: texts.plansChanged,
  [RequestCancellationReason.NoShow]: texts.noShow,
  [RequestCancellationReason.Other]: texts.other,
};

interface Props {
  reason: keyof typeof reasonStringMap;
  active: boolean;
  onPress: () => void;
}

export const RequestCancellationTagButton = ({ reason, active, onPress }: Props) => (
  <TagButton role="radio" text={reasonStringMap[reason]()} active={active} onPress={onPress} />
);

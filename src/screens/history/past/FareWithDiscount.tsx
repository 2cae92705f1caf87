import { st } from '@/app/texts/st';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { Request } from '@/domain/records/Request';
import type { Tip } from '@/domain/records/Tip';
import { FareSemantics } from '@/domain/rules/FareSemantics';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';
import { lightColors } from '@/ui/theme/lightColors';

interface Props {
  request: Request;
  tip: Tip | null;
  handleFareInfoPress: (request: Request) => void;
}

const texts = st.screens.pastTrip;

/** A reduced fare leads to what reduced it. */
export const FareWithDiscount = ({ request, tip, handleFareInfoPress }: Props) => {
  const { total, currency } = request.fare;
  const parts = [`${CurrencyHelper.format(total, currency)} ${texts.fare()}`];
  // A tip of 0 is one, too: the rider declined.
  if (tip) parts.push(`${CurrencyHelper.format(tip.amount, tip.currency)} ${texts.tip()}`);
  const text = parts.join(' • ');

  return FareSemantics.hasDiscount(request) ? (
    <TextButton
      text={text}
      textVariant="interactive"
      containerStyle={{ flexDirection: 'row', gap: 8 }}
      textStyle={{ flexShrink: 1 }}
      rightIconProps={{ icon: 'info-circle', color: lightColors.interactivePrimary }}
      onPress={() => handleFareInfoPress(request)}
    />
  ) : (
    <Text variant="secondary" mt4>
      {text}
    </Text>
  );
};

import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { handleActionError } from '@/app/errors/handleActionError';
import { showFailure } from '@/app/errors/showFailure';
import { UncertainOutcomeError } from '@/app/errors/UncertainOutcomeError';
import { ScreenName } from '@/app/navigation/ScreenName';
import { isOutcomeUnknown } from '@/app/requests/isOutcomeUnknown';
import { st } from '@/app/texts/st';
import { TipStore } from '@/app/tips/TipStore';
import { textScale } from '@/device/textScale';
import { CurrencyHelper } from '@/domain/currency/CurrencyHelper';
import type { Request } from '@/domain/records/Request';
import type { Tip } from '@/domain/records/Tip';
import { ButtonWrapper } from '@/ui/buttons/ButtonWrapper';
import { DecisiveButton } from '@/ui/buttons/DecisiveButton';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import { KeyboardSafeScrollView } from '@/ui/guards/KeyboardSafeScrollView';
import { ProfileImage } from '@/ui/pictures/ProfileImage';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import { TipProgressBar } from '../review/TipProgressBar';
import { useHeldScreen } from '../review/useHeldScreen';
import { useLetGo } from '../review/useLetGo';

const texts = st.screens.tip;

type Props = PropsWithChildren<{
  request: Request;
  /** In minor units; null while none is chosen. */
  tipAmount: number | null;
}>;

/** Thanks the driver with the amount that the content chooses or shows. */
export const TipScreen = ({ request, tipAmount, children }: Props) => {
  const navigation = useNavigation();
  const letGo = useLetGo();
  useHeldScreen(true);
  const { driver, fare } = request;
  // Beside large texts it leaves the choice in sight: "Done" sends what is chosen from the start.
  const pictureHeight = 160 / Math.max(1, textScale.useTextScale());

  const { isRunning: isSending, run: give } = useAction(
    async (amount: number) => {
      const given = await TipStore.createTip(request.id, { amount, currency: fare.currency });
      if (given.amount === amount) await showConfirmation({ text: texts.thankYouMessage() });
      else showEarlierTip(given);
    },
    {
      onDone: () => navigation.navigate(ScreenName.RootHome, {}),
      onFailure: (error) => {
        showTipFailure(error);
        letGo();
      },
    },
  );

  return (
    <View style={styles.screen}>
      <KeyboardSafeScrollView scrollViewProps={{ contentContainerStyle: styles.content }}>
        {driver && <ProfileImage user={driver} height={pictureHeight} />}
        <View style={styles.heading}>
          <Text variant="header" textCenter>
            {texts.addATipForDriver({ driver: driver?.firstName || texts.yourDriver() })}
          </Text>
          <Text variant="secondary" textCenter>
            {texts.showYourAppreciation()}
          </Text>
        </View>
        {children}
      </KeyboardSafeScrollView>
      <ButtonWrapper>
        <TipProgressBar />
        <DecisiveButton
          title={st.common.done()}
          onPress={() => tipAmount !== null && void give(tipAmount)}
          loading={isSending}
          disabled={tipAmount === null}
        />
      </ButtonWrapper>
    </View>
  );
};

/** An earlier try, of which no answer came, gave another amount than the rider has chosen now. */
const showEarlierTip = ({ amount, currency }: Tip): void =>
  showFailure(
    texts.thankYouMessage(),
    texts.tipGivenEarlier({ amount: CurrencyHelper.format(amount, currency) }),
  );

function showTipFailure(error: unknown): void {
  const failure = isOutcomeUnknown(error)
    ? new UncertainOutcomeError(texts.tipErrorTitle(), texts.tipOutcomeUnknown(), error)
    : error;
  handleActionError(failure, texts.tipErrorMessage());
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { flexGrow: 1, alignItems: 'center', gap: 24, padding: 16, paddingTop: 24 },
  heading: { gap: 8 },
});

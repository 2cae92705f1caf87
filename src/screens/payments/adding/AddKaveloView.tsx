import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertHelper } from '@/app/alerts/AlertHelper';
import { PaymentMethodStore } from '@/app/payments/PaymentMethodStore';
import { st } from '@/app/texts/st';
import { PrimaryButton } from '@/ui/buttons/PrimaryButton';
import { FormScreen } from '@/ui/fields/FormScreen';
import { FormTextField } from '@/ui/fields/FormTextField';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { useAction } from '@/ui/state/useAction';
import { Text } from '@/ui/text/Text';
import type { AddKaveloParams } from './AddKavelo';

const texts = st.screens.addKavelo;

/** Every card's number begins with these letters, so riders don't type them. */
const PREFIX = 'NR';
const TYPED_LENGTH = 15;

export const AddKaveloView = ({ onPaymentMethodSuccessfullyAdded }: AddKaveloParams) => {
  const [typed, setTyped] = useState('');
  const [error, setError] = useState<string>();
  const { isRunning, run: linkCard } = useAction(
    async () => {
      const id = await PaymentMethodStore.createKavelo(PREFIX + typed);
      if (id) await onPaymentMethodSuccessfullyAdded(id);
    },
    { onFailure: () => AlertHelper.alert(texts.alertTitle(), texts.alertDescription()) },
  );

  const handleChange = (text: string) => {
    setTyped(text);
    setError(undefined);
  };

  const handlePress = () => {
    if (typed.length !== TYPED_LENGTH) return setError(texts.lengthWarning());
    void linkCard();
  };

  return (
    <FormScreen>
      <View style={styles.pictures}>
        <SvgIconWrapper icon={SvgIcon.KaveloCardBack} widthFixed={188} heightFixed={124} />
        <View style={styles.mascot}>
          <SvgIconWrapper icon={SvgIcon.KaveloMascot} widthFixed={111} heightFixed={167} />
        </View>
      </View>
      <Text s24 w600 textCenter accessibilityRole="header">
        {texts.body()}
      </Text>
      <Text textCenter>{texts.creditRewardDescription()}</Text>
      <Text variant="smSecondary" textCenter>
        {texts.kaveloArchiveDisclaimer()}
      </Text>
      <FormTextField
        fieldKey="addKavelo"
        label={texts.placeholder()}
        prefix={PREFIX}
        value={typed}
        onChange={handleChange}
        error={error}
        touched
        autoCapitalize="characters"
        autoCorrect={false}
        keyboardType="default"
        returnKeyType="done"
      />
      <PrimaryButton
        title={texts.buttonTitle()}
        onPress={handlePress}
        loading={isRunning}
        testID="addKaveloButton"
      />
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  mascot: { marginLeft: -56 },
});

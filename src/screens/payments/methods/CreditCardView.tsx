import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import type { PaymentMethod } from '@/domain/records/PaymentMethod';
import { Images } from '@/ui/pictures/Images';
import { SvgIcon } from '@/ui/pictures/SvgIcon';
import { SvgIconWrapper } from '@/ui/pictures/SvgIconWrapper';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';
import { RiderPaymentMethodHelper } from './RiderPaymentMethodHelper';

interface Props {
  lastFourCardDigits: string;
  paymentMethod: Pick<PaymentMethod, 'brand'>;
  /** As on the card; empty when it isn't known. */
  expiryDate: string;
  customStyle?: StyleProp<ViewStyle>;
}

const texts = st.screens.viewCreditCard;

const LOGOS: Record<string, SvgIcon> = {
  visa: SvgIcon.VisaLogo,
  'master-card': SvgIcon.MasterCardLogo,
  'american-express': SvgIcon.AmexLogo,
  discover: SvgIcon.DiscoverLogo,
};

export const CreditCardView = ({
  lastFourCardDigits,
  paymentMethod,
  expiryDate,
  customStyle,
}: Props) => {
  const logo = LOGOS[RiderPaymentMethodHelper.getCardViewIconKey(paymentMethod) ?? ''];

  return (
    <View style={[styles.card, customStyle]}>
      <View style={styles.top}>
        <Image alt="" aria-hidden source={Images.yarvoHoloCreditCard} style={styles.hologram} />
        {logo !== undefined && <SvgIconWrapper icon={logo} widthFixed={65} heightFixed={41} />}
      </View>
      <Text
        s24
        color="textInverted"
        numberOfLines={1}
        adjustsFontSizeToFit
        aria-label={texts.lastFourDigitsLabel({ lastFourDigits: lastFourCardDigits })}
      >
        {`**** **** **** ${lastFourCardDigits}`}
      </Text>
      <View style={styles.expiry}>
        <Text s12 color="textInverted" maxFontSizeMultiplier={1.3}>
          MONTH/YEAR
        </Text>
        <Text
          color="textInverted"
          maxFontSizeMultiplier={1.3}
          aria-label={expiryDate && texts.expiryLabel({ expiryDate })}
        >
          {expiryDate}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: {
    width: '100%',
    aspectRatio: 295 / 174,
    justifyContent: 'space-between',
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.purple50,
  },
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  hologram: { width: 50, height: 50 },
  expiry: { alignSelf: 'flex-end', alignItems: 'flex-end' },
});

import BR from 'country-flag-icons/string/3x2/BR';
import CA from 'country-flag-icons/string/3x2/CA';
import DE from 'country-flag-icons/string/3x2/DE';
import ES from 'country-flag-icons/string/3x2/ES';
import FR from 'country-flag-icons/string/3x2/FR';
import IS from 'country-flag-icons/string/3x2/IS';
import JP from 'country-flag-icons/string/3x2/JP';
import NO from 'country-flag-icons/string/3x2/NO';
import SE from 'country-flag-icons/string/3x2/SE';
import US from 'country-flag-icons/string/3x2/US';
import { AsYouType, type CountryCode } from 'libphonenumber-js';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { textScale } from '@/device/textScale';
import { FontAwesomeIconWrapper } from '@/ui/icons/FontAwesomeIconWrapper';
import { colors } from '@/ui/theme/colors';
import { lightColors } from '@/ui/theme/lightColors';
import { Country } from './Country';
import { countryToCallingCodeMap } from './countryToCallingCodeMap';

const FLAGS: Partial<Record<string, string>> = { BR, CA, DE, ES, FR, IS, JP, NO, SE, US };

interface Props {
  phoneNumber: string;
  /** The country of a number that is typed without a calling code. */
  country: Country;
}

/** Says whose number it is as far as it is typed. Hidden from screen readers, who hear the number. */
export const PhoneFlag = ({ phoneNumber, country }: Props) => {
  const scale = Math.min(textScale.useTextScale(), 2);
  const flag = FLAGS[findCountry(phoneNumber, country)];

  return (
    <View aria-hidden style={{ height: 22 * scale, justifyContent: 'center' }}>
      {flag ? (
        <View style={styles.frame}>
          <SvgXml xml={flag} width={27 * scale} height={18 * scale} />
        </View>
      ) : (
        <FontAwesomeIconWrapper
          icon="phone"
          size={18}
          scaleWithFont
          color={lightColors.textSecondary}
        />
      )}
    </View>
  );
};

function findCountry(phoneNumber: string, country: Country): string {
  const typed = new AsYouType(country.toUpperCase() as CountryCode);
  typed.input(phoneNumber);
  const callingCode = typed.getCallingCode();
  // Several countries may share a calling code: until the number tells, it is the usual one.
  const usual = Object.values(Country).find(
    (code) => countryToCallingCodeMap[code] === callingCode,
  );
  return typed.getCountry() ?? (usual ?? '').toUpperCase();
}

const styles = StyleSheet.create({
  // White flags need an edge.
  frame: { borderWidth: 1, borderColor: colors.borderColor, borderRadius: 2, overflow: 'hidden' },
});

import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { st } from '@/app/texts/st';
import { textScale } from '@/device/textScale';
import type { Terms } from '@/domain/records/GlobalApp';
import { Text } from '@/ui/text/Text';
import { defaultTerms } from './defaultTerms';
import { ExternalLink } from './ExternalLink';
import { LinkVariant } from './LinkVariant';

interface Props {
  terms: Terms;
  containerStyle?: StyleProp<ViewStyle>;
}

const texts = st.screens.login;

/** What a rider agrees to, with both documents to read. */
export const LoginTerms = ({ terms, containerStyle }: Props) => {
  // The touch areas are higher than the line and reach into the space around it.
  const scale = Math.min(textScale.useTextScale(), 2);
  const link = { marginVertical: Math.min(0, (LINE_HEIGHT * scale - TOUCH_HEIGHT) / 2) };

  return (
    <View style={[styles.line, { columnGap: 4 * scale }, containerStyle]}>
      <Text variant="smSecondary" textCenter={!containerStyle}>
        {texts.standardTerms()}
      </Text>
      <ExternalLink
        text={texts.termsOfUse()}
        href={terms.termsOfUseUrl || defaultTerms.termsOfUseUrl}
        variant={LinkVariant.Small}
        containerStyle={link}
      />
      <Text variant="smSecondary">{st.common.conjunction()}</Text>
      <ExternalLink
        text={texts.privacyPolicy()}
        href={terms.privacyPolicyUrl || defaultTerms.privacyPolicyUrl}
        variant={LinkVariant.Small}
        containerStyle={link}
      />
    </View>
  );
};

const LINE_HEIGHT = 20;
const TOUCH_HEIGHT = 48;

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    // Keeps the touch area of a link off the words of the link above it.
    rowGap: 14,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 24,
  },
});

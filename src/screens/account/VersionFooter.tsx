import brand from '@brand/brand.json';
import { StyleSheet, View } from 'react-native';
import { Constants } from '@/app/configuration/Constants';
import { openWebLink } from '@/app/links/openWebLink';
import { st } from '@/app/texts/st';
import { MAKER } from '@/domain/constants/MAKER';
import { DateTime } from '@/domain/time/DateTime';
import { TextButton } from '@/ui/buttons/TextButton';
import { Text } from '@/ui/text/Text';

/** Which version runs, and who made it. */
export const VersionFooter = () => (
  <View style={styles.footer}>
    <Text variant="footer">{`${getVersionString(Constants)}\n\n`}</Text>
    <View style={styles.line}>
      <Text variant="footer">{`© ${DateTime().year()} `}</Text>
      <TextButton
        text={MAKER.name}
        textVariant="smInteractive"
        onPress={() => void openWebLink(MAKER.webSite)}
      />
    </View>
    <Text variant="footer">
      {st.components.accountSettingsFooter.footerLove({ country: brand.country })}
    </Text>
  </View>
);

type Versions = Pick<
  typeof Constants,
  'APP_VERSION' | 'NATIVE_APP_VERSION' | 'NATIVE_BUILD_VERSION'
>;

export function getVersionString(versions: Versions): string {
  const { APP_VERSION, NATIVE_APP_VERSION, NATIVE_BUILD_VERSION } = versions;
  if (!NATIVE_APP_VERSION || !NATIVE_BUILD_VERSION) return `v${APP_VERSION}`;
  return `OTA v${APP_VERSION}\nNative v${NATIVE_APP_VERSION}-${NATIVE_BUILD_VERSION}`;
}

const styles = StyleSheet.create({
  footer: { padding: 16 },
  line: { flexDirection: 'row', alignItems: 'center' },
});

import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { LanguageHelper } from '@/app/texts/LanguageHelper';
import { st } from '@/app/texts/st';
import { TextButton } from '@/ui/buttons/TextButton';
import { ProfileImage } from '@/ui/pictures/ProfileImage';
import { Text } from '@/ui/text/Text';
import { colors } from '@/ui/theme/colors';

/** Who is signed in, and the way to their profile. */
export const AccountHeader = observer(({ onPress }: { onPress: () => void }) => {
  const { rider, organization } = AuthenticatorHelper;
  if (!rider || !organization) return null;

  const { firstName, lastName, externalNumericId } = rider;
  return (
    <View style={styles.header} testID="editProfileView">
      <View style={styles.texts}>
        <Text s21 testID="riderName">
          {LanguageHelper.getFormattedName(firstName ?? '', lastName ?? '')}
        </Text>
        {organization.isExternalNumericRiderIdEnabled && !!externalNumericId && (
          <Text variant="interactive" mb6>
            {externalNumericId}
          </Text>
        )}
        <TextButton
          text={st.screens.account.header()}
          role="button"
          onPress={onPress}
          leftIconProps={{ icon: 'edit', size: 17, color: colors.textDark }}
          containerStyle={styles.editProfile}
          testPropertyKey="editProfileBtn"
        />
      </View>
      <ProfileImage user={rider} height={82} />
    </View>
  );
});

const styles = StyleSheet.create({
  header: { minHeight: 140, flexDirection: 'row', alignItems: 'center', gap: 16, padding: 16 },
  texts: { flex: 1, alignItems: 'flex-start' },
  editProfile: { flexDirection: 'row', gap: 8 },
});

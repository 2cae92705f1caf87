import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { observer } from 'mobx-react-lite';
import { Image, Pressable, ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { st } from '@/app/texts/st';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { Text } from '@/ui/text/Text';
import { WhitelabelHelper } from './WhitelabelHelper';

type Routes = { [ScreenName.RootLogin]: { authOrganization: LinkedOrganization } };

export const SetOrganization = observer(() => {
  const navigation = useNavigation<StackNavigationProp<Routes>>();

  return (
    <SafeAreaView style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <Image source={WhitelabelHelper.getLogoSource()} style={styles.logo} resizeMode="contain" />
        <Text variant="secondary">{st.screens.login.multiOrganizationSelectionQuestion()}</Text>
        {AuthenticatorHelper.globalApp?.linkedOrganizations.map((authOrganization) => (
          <Pressable
            key={authOrganization.id}
            role="button"
            style={styles.organization}
            onPress={() => navigation.navigate(ScreenName.RootLogin, { authOrganization })}
          >
            <Text>{authOrganization.name}</Text>
          </Pressable>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  content: { padding: 16, gap: 8 },
  logo: { width: 250, height: 120, alignSelf: 'center', marginVertical: 24 },
  organization: { minHeight: 56, justifyContent: 'center' },
});

import { type RouteProp, useRoute } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { LinkedOrganization } from '@/domain/records/GlobalApp';
import { Text } from '@/ui/text/Text';

type Routes = { Login: { authOrganization: LinkedOrganization } };

export const Login = () => {
  const { authOrganization } = useRoute<RouteProp<Routes, 'Login'>>().params;
  return (
    <SafeAreaView testID="loginScreen">
      <Text variant="title" testID="loginTitle">
        {authOrganization.name}
      </Text>
    </SafeAreaView>
  );
};

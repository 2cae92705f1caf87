import type { StackNavigationOptions } from '@react-navigation/stack';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { NavigationSubscreenHeader } from '@/ui/navigation/NavigationSubscreenHeader';
import { useTakesTouches } from '@/ui/navigation/useTakesTouches';
import { colors } from '@/ui/theme/colors';
import { FILLING } from '@/ui/theme/screenOptions';

/** The navigator's header, drawn as every other one: its own has a fixed height, which cuts large titles. */
export const phoneNumberHeader = (title: string): StackNavigationOptions => ({
  header: () => <Header title={title} />,
  cardStyle: FILLING,
});

const Header = ({ title }: { title: string }) => {
  const { top } = useSafeAreaInsets();
  return (
    <View
      collapsable={false}
      pointerEvents={useTakesTouches() ? 'auto' : 'none'}
      style={{ paddingTop: top, backgroundColor: colors.white }}
    >
      <NavigationSubscreenHeader title={title} />
    </View>
  );
};

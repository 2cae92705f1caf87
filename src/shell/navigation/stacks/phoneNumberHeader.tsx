import type { StackNavigationOptions } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SecondTapGuard } from '@/ui/guards/SecondTapGuard';
import { NavigationSubscreenHeader } from '@/ui/navigation/NavigationSubscreenHeader';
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
    <SecondTapGuard style={{ paddingTop: top, backgroundColor: colors.white }}>
      <NavigationSubscreenHeader title={title} />
    </SecondTapGuard>
  );
};

import { useNavigation } from '@react-navigation/native';
import { useLocation } from 'react-router';
import { BackButton } from './BackButton';
import { CloseButton } from './CloseButton';
import { NavigatorKind } from './NavigatorKind';
import { STARTING_LOCATION } from './useIsReturning';
import { useLeave } from './useLeave';

interface Props {
  showCloseButton?: boolean;
  onBack?: () => void;
  navigator?: NavigatorKind;
}

/** Goes back where there is something to go back to, else closes. */
export const NavigationScreenHeaderButton = ({
  showCloseButton = false,
  onBack,
  navigator = NavigatorKind.Stack,
}: Props) => {
  const navigation = useNavigation();
  const leave = useLeave();
  const location = useLocation();
  const canGoBack =
    navigator === NavigatorKind.Stack ? navigation.canGoBack() : location.key !== STARTING_LOCATION;

  return showCloseButton || !canGoBack ? (
    <CloseButton onPress={leave} />
  ) : (
    <BackButton
      flat
      size={18}
      onPress={onBack}
      navigator={navigator}
      containerStyles={FITTING}
      buttonStyle={TOUCH_AREA}
    />
  );
};

const FITTING = { width: 'auto', marginTop: 0, marginLeft: 0, marginBottom: 0 } as const;
const TOUCH_AREA = { width: 48, height: 48 };

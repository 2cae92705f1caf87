import { useNavigation, useRoute } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useRef } from 'react';
import { View } from 'react-native';
import { displayErrorAlert } from '@/app/errors/displayErrorAlert';
import { handleActionError } from '@/app/errors/handleActionError';
import { handleSilently } from '@/app/errors/handleSilently';
import { FeatureFlag } from '@/app/features/FeatureFlag';
import type { RouteOf } from '@/app/navigation/RouteOf';
import type { ScreenName } from '@/app/navigation/ScreenName';
import { AuthenticatorHelper } from '@/app/signin/AuthenticatorHelper';
import { UserMeErrorTypes } from '@/app/signin/UserMeErrorTypes';
import { UserMeHelper } from '@/app/signin/UserMeHelper';
import { st } from '@/app/texts/st';
import type { UploadFile } from '@/device/UploadFile';
import type { Rider } from '@/domain/records/Rider';
import { showConfirmation } from '@/ui/confirmation/showConfirmation';
import {
  KeyboardSafeScrollView,
  type KeyboardSafeScrollViewHandle,
} from '@/ui/guards/KeyboardSafeScrollView';
import { useNavigationPreventBackButton } from '@/ui/guards/useNavigationPreventBackButton';
import { TextButton } from '@/ui/buttons/TextButton';
import { useLeave } from '@/ui/navigation/useLeave';
import { ProfileImage } from '@/ui/pictures/ProfileImage';
import { useAction } from '@/ui/state/useAction';
import { openHome } from '@/screens/signin/openSignedInApp';
import { setProfileStyles } from './setProfileStyles';
import { UserForm } from './UserForm';

export interface SetProfileParams {
  /** The rider must complete the profile and can't go back. */
  isOnboarding?: boolean;
  /** Called once the profile is saved. */
  onDone?: () => void;
  /** Whether the form lists what is missing as soon as it shows. */
  displayErrors?: boolean;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      [ScreenName.SetProfile]: SetProfileParams;
    }
  }
}

interface Props {
  /** The address of a photo that the rider has just chosen. */
  image?: string;
  handlePressProfileImage: () => void;
  getPhotoData: () => Promise<UploadFile | undefined>;
}

const texts = st.screens.setProfile;

export const SetProfileForm = observer(
  ({ image, handlePressProfileImage, getPhotoData }: Props) => {
    const { params } = useRoute<RouteOf<typeof ScreenName.SetProfile>>();
    const { isOnboarding = false, onDone, displayErrors } = params ?? {};
    const navigation = useNavigation();
    const leave = useLeave();
    const scrollView = useRef<KeyboardSafeScrollViewHandle>(null);
    const formTop = useRef(0);
    useNavigationPreventBackButton(() => isOnboarding, navigation, [isOnboarding]);

    const { rider } = AuthenticatorHelper;
    const user = { ...rider, photoUrl: image ?? rider?.photoUrl };

    const { isRunning: isSaving, run: handlePressConfirm } = useAction(
      async (profile: Partial<Rider>) => {
        const isCurrent = AuthenticatorHelper.beginSession();
        await UserMeHelper.updateUserProfile(profile, await getPhotoData());
        if (!isCurrent()) return;

        await showConfirmation({ text: texts.confirmation() });
        if (isOnboarding) openHome();
        else leave();
        onDone?.();
      },
      { onFailure: tellFailure },
    );

    return (
      <View style={setProfileStyles.screen}>
        <KeyboardSafeScrollView ref={scrollView} verticalOffset={10}>
          <View style={setProfileStyles.header} testID="profileView">
            <ProfileImage user={user} height={80} />
            {!AuthenticatorHelper.hasFeatureFlag(FeatureFlag.DisableDodudEruPhotoEditing) && (
              <TextButton
                text={texts.buttonText()}
                textStyle={setProfileStyles.changePhoto}
                role="button"
                onPress={handlePressProfileImage}
              />
            )}
          </View>
          <View
            onLayout={({ nativeEvent }) => {
              formTop.current = nativeEvent.layout.y;
            }}
          >
            <UserForm
              onSubmit={handlePressConfirm}
              isLoading={isSaving}
              displayErrors={displayErrors}
              onNewErrors={(y) => scrollView.current?.scrollTo(formTop.current + y)}
            />
          </View>
        </KeyboardSafeScrollView>
      </View>
    );
  },
);

function tellFailure(error: unknown): void {
  if (!isForbidden(error)) return handleActionError(error);
  handleSilently(error);
  displayErrorAlert(error);
}

/** Whether the organisation forbids the change: the error then says so to the rider. */
const isForbidden = (error: unknown): boolean =>
  error instanceof Error && Object.values<unknown>(UserMeErrorTypes).includes(error.cause);

import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { handleActionError } from '@/app/errors/handleActionError';
import { st } from '@/app/texts/st';
import { useActionSheet } from '@/device/actionSheet';
import { pictures } from '@/device/pictures';
import { PhotoAction } from './PhotoAction';
import { SetProfileForm } from './SetProfileForm';
import { SetProfileHelper } from './SetProfileHelper';

const texts = st.screens.setProfile;

export const SetProfile = () => {
  const [image, setImage] = useState<string>();
  const { showActionSheetWithOptions } = useActionSheet();
  const { bottom } = useSafeAreaInsets();

  const handlePressProfileImage = () =>
    showActionSheetWithOptions(
      {
        title: texts.actionSheetTitle(),
        options: [texts.actionCancel(), texts.actionPhoto(), texts.actionLibrary()],
        cancelButtonIndex: PhotoAction.Cancel,
        containerStyle: { paddingBottom: bottom },
      },
      async (index) => {
        try {
          if (index === PhotoAction.Camera) setImage(await SetProfileHelper.pickCamera());
          if (index === PhotoAction.Library) setImage(await SetProfileHelper.pickImageFromLib());
        } catch (error) {
          handleActionError(error);
        }
      },
    );

  return (
    <SetProfileForm
      image={image}
      handlePressProfileImage={handlePressProfileImage}
      getPhotoData={async () => (image ? pictures.toUploadFile(image, PHOTO_FILE) : undefined)}
    />
  );
};

const PHOTO_FILE = { name: 'photo.jpg', type: 'multipart/form-data' };

import { useState } from 'react';
import { View } from 'react-native';
import { demandRecord } from '@/app/answers/demandRecord';
import { handleSilently } from '@/app/errors/handleSilently';
import { getFileAddress, uploadFile } from '@/app/requests/files';
import { WebViewHelper } from '@/app/requests/WebViewHelper';
import { st } from '@/app/texts/st';
import { pickDocument } from '@/device/pickDocument';
import {
  ACCEPTED_FILE_EXTENSION_TYPES,
  ACCEPTED_FILE_UPLOAD_MIME_TYPES,
} from '@/domain/constants/acceptedFiles';
import type { UploadedFile } from '@/domain/records/UploadedFile';
import { FakeTextField } from '@/ui/fields/FakeTextField';
import { FieldError } from '@/ui/fields/FieldError';
import { FieldHint } from '@/ui/fields/FieldHint';
import { TextButton } from '@/ui/buttons/TextButton';
import { useAction } from '@/ui/state/useAction';

interface Props {
  fieldKey: string;
  value?: UploadedFile | null;
  onChange: (file: UploadedFile) => void;
  label: string;
  hint?: string;
  error?: string;
  touched?: boolean;
  disabled?: boolean;
  isRequired?: boolean;
  setFieldTouched?: (fieldKey: string, isTouched: boolean) => void;
  onWaiting?: (isWaiting: boolean) => void;
}

/** A row with an uploaded file; pressing it picks and uploads another one. */
export const FileField = ({
  fieldKey,
  value,
  onChange,
  label,
  hint,
  error,
  touched,
  disabled = false,
  isRequired,
  setFieldTouched,
  onWaiting,
}: Props) => {
  const [isUploading, setUploading] = useState(false);
  const [isRefused, setRefused] = useState(false);

  const markUploading = (isOnItsWay: boolean) => {
    setUploading(isOnItsWay);
    onWaiting?.(isOnItsWay);
  };

  const uploadDocument = async () => {
    const document = await pickDocument(ACCEPTED_FILE_UPLOAD_MIME_TYPES);
    if (!document) return;
    setRefused(false);
    if (!ACCEPTED_FILE_UPLOAD_MIME_TYPES.includes(document.mimeType ?? '')) {
      setRefused(true);
      handleSilently(new Error('invalid MIME type uploaded'));
      return;
    }
    markUploading(true);
    const uploaded = demandRecord(await uploadFile(document.file));
    // A phone sends the name encoded, and gets it back so: "My%20pass.pdf".
    onChange({ ...uploaded, name: document.file.name });
  };

  const { run: upload } = useAction(async () => {
    try {
      await uploadDocument();
    } finally {
      markUploading(false);
      setFieldTouched?.(fieldKey, true);
    }
  });

  const { run: view } = useAction(async ({ id }: UploadedFile) =>
    WebViewHelper.handleLink({ uri: await getFileAddress(id) }),
  );

  return (
    <View>
      <FakeTextField
        label={label}
        value={isUploading ? st.common.uploading() : value?.name}
        hint={hint}
        error={error}
        disabled={disabled || isUploading}
        required={isRequired}
        onPress={() => void upload()}
      />
      <FieldHint hint={hint} />
      <FieldError error={isRefused ? REFUSED : error} touched={isRefused || touched} />
      {!!value?.id && (
        <TextButton
          text={st.common.viewImage()}
          textVariant="interactive"
          onPress={() => void view(value)}
        />
      )}
    </View>
  );
};

const REFUSED = st.components.field.file.invalidFileTypeMultipleFormats({
  fileTypes: ACCEPTED_FILE_EXTENSION_TYPES.join(', '),
});

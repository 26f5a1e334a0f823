import { MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { usePickImageCamera, usePickImageLibrary } from '@/features/media/pickers/usePickers';
import { UploadDialog, type UploadDialogHead } from '@/features/media/upload/UploadDialog';
import { UploadProgress } from '@/features/media/upload/UploadProgress';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';

type Props = UploadDialogHead & {
  uploadPhoto: (media: MediaData) => void;
  loading: boolean;
  validateError: string | null;
  uploadError: unknown;
  unsent: MediaData | undefined;
};

const sizeRule = {
  text: `Max photo size is ${MAX_UPLOAD_SIZE_MB} MB. Photos must be in JPG or PNG format.`,
} as const;

/** The two ways to pick a photo. It adds the rule of size and format to those it is given. */
export function PhotoPickDialog({
  title,
  rules,
  uploadPhoto,
  loading,
  validateError,
  uploadError,
  unsent,
}: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const library = usePickImageLibrary();
  const camera = usePickImageCamera();
  const [attempt] = useOneAtATime();
  const refusals = [library.validateError, camera.validateError, validateError].filter(Boolean);

  const button = { width: '100%', kind: 'primary' } as const;
  const failures = (refusals.length > 0 || !!uploadError) && (
    <>
      {refusals.map((text, place) => (
        <StyledText key={place} role="alert" color={colors.error}>
          {text}
        </StyledText>
      ))}
      {uploadError ? <ErrorAlert error={uploadError} /> : null}
    </>
  );

  return (
    <UploadDialog title={title} rules={[...rules, sizeRule]} failures={failures}>
      {loading ? (
        <UploadProgress status="Uploading photo..." />
      ) : (
        <Col padding={0} paddingTop={8}>
          {unsent && <Button {...button} title={t('Retry')} onPress={() => uploadPhoto(unsent)} />}
          <Button
            {...button}
            title={t('Image from library')}
            onPress={() => attempt(() => library.pickImageLibrary(uploadPhoto))}
          />
          <Button
            {...button}
            title={t('Photo with camera')}
            onPress={() => attempt(() => camera.pickImageCamera(uploadPhoto))}
          />
        </Col>
      )}
    </UploadDialog>
  );
}

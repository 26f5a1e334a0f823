import { useState } from 'react';
import CameraIcon from 'react-native-heroicons/solid/CameraIcon';
import type { PhotoFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { PhotoItem } from '@/features/media/photos/PhotoItem';
import { usePickImageCamera } from '@/features/media/pickers/usePickers';
import { Button } from '@/ui/controls/Button';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import { ConfirmContent } from './ConfirmContent';
import { SelfieRules } from './SelfieRules';
import { SelfieStatus } from './SelfieStatus';
import { useSelfie, useSelfieUpload } from './useSelfie';

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotoVerifyScreen: undefined;
  }
}

const INTRODUCTION =
  'Verify your identity by uploading a selfie to get a verified badge on your profile. Verified profiles are more likely to get more matches and engagement.';
const NOT_CONFIRMED =
  'You must confirm that you are holding a paper with your username and the current date written on it on the verification photo.';

export function PhotoVerifyScreen() {
  const { t } = useLocale();
  const { status, photo, loadError, reload } = useSelfie();
  const { pickImageCamera, validateError: pickError } = usePickImageCamera();
  const { handleUpload, uploading, validateError, uploadError, unsent } = useSelfieUpload();
  const [confirmed, setConfirmed] = useState(false);
  const refreshControl = useRefresh(reload);
  const handedIn = status === 'Pending' || status === 'Approved';

  function handlePickMedia() {
    if (handedIn || uploading) return;
    if (confirmed) void pickImageCamera(handleUpload);
    else showToast(NOT_CONFIRMED, 'error');
  }

  return (
    <ScrollScreen refreshControl={refreshControl} endSpace={100}>
      <Col alignItems="center" rowGap={20}>
        <StyledText>{t(INTRODUCTION)}</StyledText>
        <SelfieRules />
        {loadError ? (
          <ErrorAlert error={loadError} onRetry={reload} />
        ) : (
          <>
            <Row justifyContent="center" colGap={10}>
              {!uploading && !(photo && handedIn) && <AddTile onPress={handlePickMedia} />}
              {photo && status !== 'Rejected' && <SelfieTile photo={photo} />}
            </Row>
            {!handedIn && <ConfirmSwitch confirmed={confirmed} onChange={setConfirmed} />}
          </>
        )}
        {uploading && <Spinner />}
        {[pickError, validateError, uploadError].map((error, place) =>
          error ? <ErrorAlert key={place} error={error} /> : null,
        )}
        {unsent && !handedIn && (
          <Button kind="solid" title={t('Retry')} onPress={() => handleUpload(unsent)} />
        )}
        <SelfieStatus status={status} onNewSelfie={handlePickMedia} />
      </Col>
    </ScrollScreen>
  );
}

function AddTile({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperTouch width={120} height={180} justifyContent="center" rowGap={8} onPress={onPress}>
      <ReadableIcon Icon={CameraIcon} size={40} color={colors.primary} />
      <StyledText align="center">{t('Take a selfie')}</StyledText>
    </PaperTouch>
  );
}

function SelfieTile({ photo }: { photo: PhotoFragment }) {
  const view = () => openModal('ImageViewModal', { imageUrl: photo.url ?? '' });
  return <PhotoItem key={photo.uploadId} photo={photo} size={180} isPhotoVerification onPress={view} />;
}

/** It turns on only by way of the dialog. */
function ConfirmSwitch({
  confirmed,
  onChange,
}: {
  confirmed: boolean;
  onChange: (confirmed: boolean) => void;
}) {
  const { t } = useLocale();
  const title = t('Confirm correct photo');
  const handleConfirmCorrectPhoto = () =>
    openModal('ConfirmModal', { title, content: <ConfirmContent />, onConfirm: () => onChange(true) });
  return (
    <SwitchRow
      label={title}
      value={confirmed}
      onChange={(on) => (on ? handleConfirmCorrectPhoto() : onChange(false))}
    />
  );
}

import { ScrollView, StyleSheet } from 'react-native';
import { MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import { usePickImageCamera, usePickImageLibrary } from '@/features/media/pickers/usePickers';
import { UploadRule } from '@/features/media/upload/UploadRule';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { type PhotoType, usePhotoUpload } from './usePhotoUpload';

type Props = { type: PhotoType };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PhotoModal: Props;
  }
}

const sizeRule = { text: `Max photo size is ${MAX_UPLOAD_SIZE_MB} MB. Photos must be in JPG or PNG format.` };
const publicRules = [
  { text: 'Photos must include yourself alone, or together with friends.', important: true },
  { text: 'Photos must be of YOU. You may not upload photos of someone else.' },
  { text: 'Photos must show your face clearly.' },
  { text: 'Photos may not include unappropriate material such as nudity or children.' },
  { text: 'Photos may not include graphic elements such as emojis or image overlays.' },
  sizeRule,
];
const privateRules = [
  {
    text: 'Only people that you have given access can view your private photos. Rules for private photos are different than public photos and are not as restricted.',
  },
  sizeRule,
];

const heads = {
  profile: { title: 'Upload profile photo', rules: publicRules },
  public: { title: 'Upload photo', rules: publicRules },
  private: { title: 'Upload private photo', rules: privateRules },
};

export function PhotoModal({ type }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const library = usePickImageLibrary();
  const camera = usePickImageCamera();
  const [attempt] = useOneAtATime();
  const { uploadPhoto, loading, validateError, uploadError } = usePhotoUpload(type);
  const refusals = [library.validateError, camera.validateError, validateError];

  const button = { width: '100%', gradients: colors.gradientPrimary, textColor: colors.white } as const;
  return (
    <PaperModal>
      <Col padding={5} style={styles.yielding}>
        <DialogTitle>{t(heads[type].title)}</DialogTitle>
        {/* On a small screen the rules scroll, so that the buttons and a failure stay in view. */}
        <ScrollView persistentScrollbar style={styles.scroller} contentContainerStyle={styles.rows}>
          {heads[type].rules.map((rule) => (
            <UploadRule key={rule.text} {...rule} />
          ))}
        </ScrollView>
        {loading ? (
          <Col padding={0} rowGap={0} alignItems="center">
            <Spinner />
            <StyledText role="status">{t('Uploading photo...')}</StyledText>
          </Col>
        ) : (
          <Col padding={0} paddingTop={8}>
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
        {(refusals.some(Boolean) || !!uploadError) && (
          <ScrollView style={[styles.scroller, styles.failures]} contentContainerStyle={styles.rows}>
            {refusals.map(
              (text, place) =>
                text && (
                  <StyledText key={place} role="alert" color={colors.error}>
                    {text}
                  </StyledText>
                ),
            )}
            {uploadError ? <ErrorAlert error={uploadError} /> : null}
          </ScrollView>
        )}
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({
  yielding: { flexShrink: 1 },
  scroller: { width: '100%', flexGrow: 0 },
  failures: { flexShrink: 0, maxHeight: 120 },
  rows: { gap: 12 },
});

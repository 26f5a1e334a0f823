import { ScrollView, StyleSheet } from 'react-native';
import { MAX_UPLOAD_SIZE_MB } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { MediaData } from '@/features/media/mediaData';
import { usePickImageCamera, usePickImageLibrary } from '@/features/media/pickers/usePickers';
import { UploadRule } from '@/features/media/upload/UploadRule';
import { Button } from '@/ui/controls/Button';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Title and rules are translation keys. The rule of size and format follows by itself. */
  title: string;
  rules: { text: string; important?: boolean }[];
  uploadPhoto: (media: MediaData) => void;
  loading: boolean;
  validateError: string | null;
  uploadError: unknown;
};

const sizeRule = { text: `Max photo size is ${MAX_UPLOAD_SIZE_MB} MB. Photos must be in JPG or PNG format.` };

/** A dialog with the rules for a photo, the two ways to pick it, and what has gone wrong. */
export function PhotoPickDialog({ title, rules, uploadPhoto, loading, validateError, uploadError }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const library = usePickImageLibrary();
  const camera = usePickImageCamera();
  const [attempt] = useOneAtATime();
  const refusals = [library.validateError, camera.validateError, validateError];

  const button = { width: '100%', gradients: colors.gradientPrimary, textColor: colors.white } as const;
  return (
    <PaperModal>
      <Col padding={5} style={styles.yielding}>
        <DialogTitle>{t(title)}</DialogTitle>
        {/* On a small screen the rules scroll, so that the buttons and a failure stay in view. */}
        <ScrollView persistentScrollbar style={styles.scroller} contentContainerStyle={styles.rows}>
          {[...rules, sizeRule].map((rule) => (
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

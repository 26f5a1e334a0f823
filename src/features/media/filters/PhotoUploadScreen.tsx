import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import type { Snapshots } from '@/device/pictures/FilteredPicture.types';
import { getMediaDataForUri, type MediaData } from '@/features/media/mediaData';
import { type PhotoType, usePhotoUpload } from '@/features/media/photos/usePhotoUpload';
import { safeFileName } from '@/model/text/safeFileName';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { StyledText } from '@/ui/text/StyledText';
import { noFilter, type PhotoFilter, photoFilters } from './photoFilters';
import { PhotoMediaItem } from './PhotoMediaItem';

type Props = { type: PhotoType; mediaData: MediaData };

declare module '@/core/navigation/routes' {
  interface Routes {
    PhotoUploadScreen: Props;
  }
}

/** Gives nothing when the member has been told that it failed. */
async function createMediaDataFromSnapshot(preview: Snapshots | null, username = 'photo') {
  const fileName = `${safeFileName(username)}-upload.png`;
  try {
    const uri = await preview?.take(fileName);
    if (!uri) throw new Error('Could not create snapshot of image');
    return await getMediaDataForUri(uri, fileName);
  } catch (error) {
    appLogger.error('Error creating media data from snapshot', error);
    showToast('Failed to create image with filters. Try uploading without filters.', 'error');
    return undefined;
  }
}

export function PhotoUploadScreen({ type, mediaData }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();
  const size = useDialogWidth();
  const { bottom } = useSafeAreaInsets();
  const preview = useRef<Snapshots>(null);
  const [filter, setFilter] = useState(noFilter);
  const [attempt] = useOneAtATime();
  const { uploadPhoto, loading, validateError, uploadError } = usePhotoUpload(type);

  async function upload() {
    const media =
      filter === noFilter ? mediaData : await createMediaDataFromSnapshot(preview.current, me?.username);
    if (media) await uploadPhoto(media);
  }

  return (
    <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 20 + bottom }]}>
      <Animated.View entering={ZoomIn}>
        <PhotoMediaItem ref={preview} mediaData={mediaData} filter={filter} size={size} showTitle />
      </Animated.View>
      <FilterStrip mediaData={mediaData} selected={filter} onSelect={setFilter} />
      <Col width={size} padding={0} alignItems="center">
        {loading ? (
          <Spinner />
        ) : (
          <Row justifyContent="center" colGap={10}>
            <Button
              title={t('Select new')}
              borderColor={colors.gray}
              onPress={() => openModal('PhotoModal', { type })}
            />
            <Button kind="primary" title={t('Upload photo')} onPress={() => attempt(upload)} />
          </Row>
        )}
        {validateError ? <ErrorAlert error={validateError} /> : null}
        {uploadError ? <ErrorAlert error={uploadError} /> : null}
      </Col>
    </ScrollView>
  );
}

type StripProps = { mediaData: MediaData; selected: PhotoFilter; onSelect: (filter: PhotoFilter) => void };

function FilterStrip({ mediaData, selected, onSelect }: StripProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <ScrollView
      horizontal
      role="radiogroup"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.filters}
    >
      {photoFilters.map((filter) => (
        <Touchable
          key={filter.name}
          role="radio"
          aria-checked={filter === selected}
          onPress={() => onSelect(filter)}
          style={styles.filter}
        >
          <PhotoMediaItem mediaData={mediaData} filter={filter} size={60} />
          <StyledText size={12} align="center" color={filter === selected ? colors.primary : undefined}>
            {t(filter.name)}
          </StyledText>
        </Touchable>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 20, paddingTop: 20 },
  strip: { maxWidth: '100%', flexGrow: 0 },
  filters: { gap: 10, paddingHorizontal: 20, paddingVertical: 2 },
  filter: { maxWidth: 65, alignItems: 'center', gap: 4 },
});

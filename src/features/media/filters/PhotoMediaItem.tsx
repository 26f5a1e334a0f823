import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { FilteredPicture } from '@/device/pictures/FilteredPicture';
import type { Snapshots } from '@/device/pictures/FilteredPicture.types';
import type { MediaData } from '@/features/media/mediaData';
import { StyledText } from '@/ui/text/StyledText';
import { noFilter, type PhotoFilter } from './photoFilters';

type Props = {
  mediaData: MediaData;
  filter?: PhotoFilter;
  size: number;
  showTitle?: boolean;
  /** Its snapshots hold neither the title nor the round corners. */
  ref?: Ref<Snapshots>;
};

/** A photo in a square, through a filter. */
export function PhotoMediaItem({ mediaData, filter = noFilter, size, showTitle, ref }: Props) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  return (
    <View style={[styles.square, { width: size, height: size, backgroundColor: paperBg }]}>
      <FilteredPicture ref={ref} uri={mediaData.uri} matrix={filter.filter} size={size} />
      {showTitle && (
        <StyledText size={14} weight={600} color={colors.white} style={styles.title}>
          {t(filter.name || noFilter.name)}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  square: { borderRadius: 12, overflow: 'hidden' },
  title: {
    position: 'absolute',
    top: 10,
    left: 10,
    paddingVertical: 4,
    paddingHorizontal: 10,
    borderRadius: 12,
    backgroundColor: '#0009',
  },
});

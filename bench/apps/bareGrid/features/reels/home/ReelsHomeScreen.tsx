import { PAGED_REELS } from '@/api/main/reels';
import { usePagedList } from '@/core/client/usePagedList';
import { Picture } from '@/device/pictures/Picture';
import { getImageSource } from '@/ui/imageSources';
import { useWidth } from '@/ui/layout/windowSize';
import { List } from '@/ui/lists/List';

/** The grid's pictures in the same list, and nothing else. */
export function ReelsHomeScreen() {
  const feed = usePagedList(PAGED_REELS, { feedType: 'PUBLIC', safeSearch: true }, { limit: 40 });
  const width = useWidth() / 2 - 2;
  return (
    <List
      {...feed}
      testID="reels-grid"
      columns={2}
      gap={2}
      keyOf={({ _id }) => _id}
      renderItem={({ thumbnailUrl, thumbnailBlurhash }) => (
        <Picture
          source={getImageSource(thumbnailUrl)}
          blurhash={thumbnailBlurhash}
          style={{ width, height: 1.5 * width }}
        />
      )}
    />
  );
}

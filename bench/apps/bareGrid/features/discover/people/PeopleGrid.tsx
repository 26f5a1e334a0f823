import { FlashList } from '@shopify/flash-list';
import { View } from 'react-native';
import type { UserCardFragment } from '@/api/types';
import { toRows } from '@/ui/lists/rows';

type Props = { items: UserCardFragment[]; loadMore: () => void };

const tile = { flex: 1, height: 175, minWidth: 0, objectFit: 'cover' } as const;

export function PeopleGrid({ items, loadMore }: Props) {
  return (
    <FlashList
      data={toRows(items, 3)}
      onEndReached={loadMore}
      onEndReachedThreshold={2}
      renderItem={({ item }) => (
        <View style={{ flexDirection: 'row', gap: 2, paddingBottom: 2 }}>
          {item.items.map(({ profilePhoto }, column) => (
            <img key={column} src={profilePhoto?.thumbnailUrl ?? undefined} alt="" style={tile} />
          ))}
        </View>
      )}
    />
  );
}

export const BannerRow = () => null;

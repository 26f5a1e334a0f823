import { useQuery } from '@apollo/client/react';
import { Pressable, Text, View } from 'react-native';
import { ME_PHOTOS } from '@/api/main/uploads';
import { useMe } from '@/core/members/useMe';
import { Picture } from '@/device/pictures/Picture';
import { useWidth } from '@/ui/layout/windowSize';

const PLACES = Array.from({ length: 6 }, (_, place) => place);

/** The own photos under the first one, and nothing else. */
export function PhotosScreen() {
  const me = useMe();
  const photos = Object.values(useQuery(ME_PHOTOS, { fetchPolicy: 'network-only' }).data ?? {}).flat();
  const width = Math.floor(useWidth() / 3);
  return (
    <View>
      <Picture source={me?.profilePhoto?.url ? { uri: me.profilePhoto.url } : null} style={{ height: 300 }} />
      <Text>My Photos</Text>
      <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
        {PLACES.map((place) => (
          <Pressable key={place} style={{ width, height: 1.5 * width }}>
            <Picture
              source={photos[place]?.thumbnailUrl ? { uri: photos[place].thumbnailUrl } : null}
              style={{ flex: 1 }}
            />
            {!photos[place] && <Text>Add photo</Text>}
          </Pressable>
        ))}
      </View>
    </View>
  );
}

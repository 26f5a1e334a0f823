import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { MATCHING } from '@/api/main/matching';
import { Picture } from '@/device/pictures/Picture';
import { CardSlot } from '@/features/match/deck/CardSlot';
import { getImageSource } from '@/ui/imageSources';

/** The deck's pictures, moved as the deck moves them, and nothing else. */
export function MatchScreen() {
  const users = useQuery(MATCHING, { variables: { amount: 40, skipUserIds: [] } }).data?.matching.users ?? [];
  const [shown, setShown] = useState(0);
  return (
    <Pressable role="button" aria-label="No" onPress={() => setShown(shown + 1)} style={styles.frame}>
      {users.map(
        ({ _id, profilePhoto }, index) =>
          Math.abs(index - shown) <= 1 && (
            <CardSlot key={_id} place={index - shown}>
              <Picture source={getImageSource(profilePhoto?.url)} style={styles.frame} />
            </CardSlot>
          ),
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });

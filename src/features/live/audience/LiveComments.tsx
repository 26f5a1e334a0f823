import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeInLeft } from 'react-native-reanimated';
import type { LiveComment } from '@/api/types';
import { FadingTop } from '@/device/views/scrolling/FadingTop';
import { List, type ListHandle } from '@/ui/lists/List';
import { isSigned, LiveEntry } from './LiveEntry';
import { useAudienceOptions } from './useAudienceOptions';

const FEW = 3;

type Props = { comments: readonly LiveComment[]; isHost: boolean };

/** The band of running comments, the newest at its foot. */
export function LiveComments({ comments, isHost }: Props) {
  const list = useRef<ListHandle>(null);
  const pressItem = useAudienceOptions({ mayBan: isHost, allowChat: false });

  useEffect(() => {
    if (comments.length > 0) list.current?.scrollToEnd(false);
  }, [comments]);

  return (
    <FadingTop style={styles.band}>
      <List
        ref={list}
        testID="live-comments"
        items={comments.filter(isSigned)}
        keyOf={({ _id }) => _id}
        renderItem={(entry) => (
          <Animated.View
            key={entry._id}
            entering={FadeInLeft}
            style={[styles.entry, entry.status && styles.note]}
          >
            <LiveEntry entry={entry} onPress={() => pressItem(entry.user)} />
          </Animated.View>
        )}
        header={comments.length <= FEW && <View style={styles.lead} />}
        gap={2}
        fromBottom
      />
    </FadingTop>
  );
}

const styles = StyleSheet.create({
  band: { flex: 1, borderRadius: 5 },
  lead: { width: 100, height: 40 },
  // Shaded, since the picture behind the white text may be bright.
  entry: {
    alignSelf: 'flex-start',
    maxWidth: 280,
    marginLeft: 6,
    padding: 4,
    paddingRight: 12,
    borderRadius: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  // Its text is coloured.
  note: { backgroundColor: 'rgba(0, 0, 0, 0.6)' },
});

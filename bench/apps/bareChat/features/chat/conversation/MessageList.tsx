import { StyleSheet, Text } from 'react-native';
import type { Chat } from '@/api/types';
import { LongList } from '@/device/views/scrolling/LongList';

/** The conversation's texts, each about as high as its bubble, and nothing else. */
export function MessageList({ chat }: { chat: Chat }) {
  return (
    <LongList
      testID="messages"
      data={chat.messages.nodes.toReversed()}
      keyExtractor={({ _id }) => _id}
      renderItem={({ item }) => <Text style={styles.text}>{item.text}</Text>}
      maintainVisibleContentPosition={{ startRenderingFromBottom: true, autoscrollToBottomThreshold: 0.1 }}
    />
  );
}

const styles = StyleSheet.create({ text: { fontSize: 17, padding: 11, color: 'gray' } });

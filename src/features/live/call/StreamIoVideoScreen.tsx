import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { useClose } from '@/core/navigation/useClose';
import { CallView } from './CallView';
import { useCall } from './useCall';

type Props = { chatId: string; user: { _id: string }; token: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    StreamIoVideoScreen: Props;
  }
}

/** A video call between the two members of a chat. */
export function StreamIoVideoScreen({ chatId, user, token }: Props) {
  const close = useClose();
  const inFront = useIsFocused();
  const place = useCall({ role: 'partner', id: chatId, partnerId: user._id, token });
  const serviceView = place.status === 'failed' ? undefined : place.call?.renderCall?.(close);

  return (
    <SafeAreaView style={[styles.filling, styles.dark]}>
      {inFront && <StatusBar style="light" />}
      <View style={styles.filling}>{serviceView ?? <CallView {...place} onHangUp={close} />}</View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({ filling: { flex: 1 }, dark: { backgroundColor: 'black' } });

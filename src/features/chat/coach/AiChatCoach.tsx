import { useApolloClient } from '@apollo/client/react';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { CHAT_ASSIST } from '@/api/ai';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { useLater } from '@/core/timers';
import { showToast } from '@/core/toasts';
import { useIsMounted } from '@/core/useIsMounted';
import { useOneAtATime } from '@/core/useOneAtATime';
import { appLogger } from '@/device/log';
import { CoachAnswer, CoachTab, popUp } from '@/features/media/coach/coachPanels';
import { useWindowHeight } from '@/ui/layout/windowSize';

type Props = {
  /** Exactly as typed. */
  message: string;
  chatId: string;
};

/** A lower window has no room for both the tips and the keyboard. */
const ROOMY_HEIGHT = 900;
const KEYBOARD_TIME = 500;
const TAB_ROOM = 70;

function useTips({ message, chatId }: Props) {
  const client = useApolloClient();
  const height = useWindowHeight();
  const isMounted = useIsMounted();
  const later = useLater();
  const [attempt, asking] = useOneAtATime();
  const [tips, setTips] = useState<string>();

  function show(answer: string | undefined) {
    if (!isMounted()) return;
    popUp();
    if (height >= ROOMY_HEIGHT) return setTips(answer);
    Keyboard.dismiss();
    later(() => setTips(answer), KEYBOARD_TIME);
  }

  function fail(error: unknown) {
    appLogger.error('chatAssist', error);
    setTips(undefined);
    if (isMounted()) showToast('Error getting AI response', 'error');
  }

  function ask() {
    const variables = { chatId, message, mode: useUiStore.getState().aiChatCoachMode };
    return client.query({ query: CHAT_ASSIST, variables }).then(({ data }) => show(data?.chatAssist), fail);
  }
  return { tips, asking, askForTips: () => attempt(ask), clear: () => setTips(undefined) };
}

/** A tab at the chat's right edge that has the text being typed commented on. */
export function AiChatCoach({ barHeight, ...props }: Props & { barHeight: number }) {
  const { colors, paperBg } = useTheme();
  const height = useWindowHeight();
  const mode = useUiStore('aiChatCoachMode');
  const { tips, asking, askForTips, clear } = useTips(props);
  // It rises with a growing field, whose text it would else cover.
  const bottom = Math.max(100, barHeight + 10);
  return (
    <>
      {/* The messages end above the tab. */}
      <View style={{ height: bottom + TAB_ROOM - barHeight }} />
      <CoachTab
        title="AI chat coach"
        settings="AiChatCoachModal"
        busy={asking}
        onPress={askForTips}
        style={[styles.raised, { bottom }]}
      />
      {tips ? (
        <CoachAnswer
          title="AI chat coach tips"
          mode={mode}
          text={tips}
          ground={paperBg}
          inks={{ title: colors.pink, aside: colors.gray }}
          onClose={clear}
          style={[styles.raised, { bottom: bottom + TAB_ROOM, maxHeight: Math.min(height * 0.4, 320) }]}
        />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({ raised: { zIndex: 20 } });

import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { CoachSettings } from '@/features/media/coach/CoachSettings';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AiChatCoachModal: undefined;
  }
}

export function AiChatCoachModal() {
  const { colors } = useTheme();
  const on = useUiStore('aiChatCoach');
  const mode = useUiStore('aiChatCoachMode');
  return (
    <CoachSettings
      title="AI chat coach"
      titleColor={colors.primary}
      explanation="The AI chat coach is an assistant that will analyze your current message you are typing and give feedback. It may help you improve your messaging to get more engagement."
      switchLabel="AI chat coach"
      switchColor={colors.green}
      on={on}
      onSwitch={(value) => useUiStore.getState().setAiChatCoach(value)}
      mode={mode}
      onMode={(value) => useUiStore.getState().setAiChatCoachMode(value)}
    />
  );
}

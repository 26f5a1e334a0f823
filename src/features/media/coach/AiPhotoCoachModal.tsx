import { useUiStore } from '@/core/stores/useUiStore';
import { CoachSettings } from './CoachSettings';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AiPhotoCoachModal: undefined;
  }
}

export function AiPhotoCoachModal() {
  const on = useUiStore('aiPhotoCoach');
  const mode = useUiStore('aiPhotoCoachMode');
  return (
    <CoachSettings
      title="AI photo coach"
      explanation="The AI coach is an assistant that will analyze your current profile image and give you feedback. It may help you improve your profile image to get more engagement."
      switchLabel="AI foto coach"
      on={on}
      onSwitch={(value) => useUiStore.getState().setAiPhotoCoach(value)}
      mode={mode}
      onMode={(value) => useUiStore.getState().setAiPhotoCoachMode(value)}
    />
  );
}

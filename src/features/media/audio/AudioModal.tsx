import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useOneAnswer } from '@/ui/dialogs/useOneAnswer';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { AudioRecorder } from './AudioRecorder';

type Props = {
  chat: { _id: string } | undefined;
  /** Gets the clip's URI, once every dialog has closed. */
  callback?: (uri: string) => void;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AudioModal: Props;
  }
}

export function AudioModal({ chat, callback }: Props) {
  const { t } = useLocale();
  const width = useDialogWidth();
  const answer = useOneAnswer();
  if (!chat) return null;

  const send = (uri: string) => answer(() => closeAllModals(() => callback?.(uri)));

  return (
    <Paper width={width} maxHeight={300} padding={15} borderRadius={15} rowGap={10}>
      <DialogTitle align="center">{t('Send Audio Message')}</DialogTitle>
      <AudioRecorder submitButtonTitle="Send" callback={send} />
    </Paper>
  );
}

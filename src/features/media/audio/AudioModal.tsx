import { useLocale } from '@/core/language/useLocale';
import { closeAllModals } from '@/core/navigation/dialogs';
import { useClose } from '@/core/navigation/useClose';
import { useOneAtATime } from '@/core/useOneAtATime';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { AudioRecorder } from './AudioRecorder';

type Props = {
  chat: { _id: string } | undefined;
  /** An earlier clip that has not gone, to begin with. */
  unsent?: string;
  /** Sends the clip at this URI, and tells whether it has gone. */
  callback?: (uri: string) => Promise<boolean | undefined>;
};

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AudioModal: Props;
  }
}

export function AudioModal({ chat, unsent, callback }: Props) {
  const { t } = useLocale();
  const width = useDialogWidth();
  const close = useClose();
  const [attempt, sending] = useOneAtATime();
  if (!chat) return null;

  /** A clip that has not gone stays here for another try. */
  async function send(uri: string) {
    if (callback && !(await callback(uri))) return;
    if (close()) closeAllModals();
  }

  return (
    <Paper width={width} maxHeight={300} padding={15} borderRadius={15} rowGap={10}>
      <DialogTitle align="center">{t('Send Audio Message')}</DialogTitle>
      <AudioRecorder
        submitButtonTitle="Send"
        unsent={unsent}
        loading={sending}
        callback={(uri) => attempt(() => send(uri))}
      />
    </Paper>
  );
}

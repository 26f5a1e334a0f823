import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { textAreaHelperText } from '@/model/text/textInput';
import type { TextKey } from '@/model/translate';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { HeaderTextButton } from '@/ui/headers/HeaderTextButton';
import { useHeader } from '@/ui/headers/useHeader';
import { Paper } from '@/ui/surfaces/Paper';
import { checkMessage, MAX_MESSAGE_LENGTH } from './checkMessage';

type Props = {
  /** What screen readers call the field. */
  name: string;
  /** A `label` stands in the counter's place. */
  field?: Pick<TextInputProps, 'autoFocus' | 'onContentSizeChange'> & { label?: string };
  /** What a blank message is told, in place of "too short". With it, "Send" is grey until something is typed. */
  whenEmpty?: TextKey;
  /** Runs at each press of "Send", before the checks. */
  onAttempt?: () => void;
  sending: boolean;
  /** Gets only a message that has passed the checks. The field keeps its text. */
  onSend: (message: string) => void;
};

/** A message to the people behind the app: its field with a counter, and "Send" in the screen's header. */
export function MessageForm({ name, field, whenEmpty, onAttempt, sending, onSend }: Props) {
  const { t } = useLocale();
  const { paperBg } = useTheme();
  const [typed, setTyped] = useState('');

  function send() {
    onAttempt?.();
    if (whenEmpty && !typed.trim()) return showToast(whenEmpty, 'error');
    const checked = checkMessage(typed);
    if ('objection' in checked) showToast(checked.objection, 'error');
    else onSend(checked.message);
  }

  useHeader({
    right: (
      <HeaderTextButton title={t('Send')} dimmed={!!whenEmpty && !typed} loading={sending} onPress={send} />
    ),
  });

  return (
    <Paper padding={0}>
      <StyledTextInput
        mode="flat"
        multiline
        numberOfLines={4}
        disableFullscreenUI
        aria-label={name}
        label={textAreaHelperText(typed, MAX_MESSAGE_LENGTH, t('message'), t)}
        backgroundColor={paperBg}
        value={typed}
        onChangeText={setTyped}
        contentStyle={styles.field}
        {...field}
      />
    </Paper>
  );
}

const styles = StyleSheet.create({ field: { maxHeight: 94 } });

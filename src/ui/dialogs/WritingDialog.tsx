import { useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { BounceInRight } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { showToast, ToastPosition } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { emojisToColons } from '@/model/text/emoji';
import type { TextKey } from '@/model/translate';
import { ReanimatedButton } from '@/ui/controls/Button';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { useDialogWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  prompt: TextKey;
  /** Gets the text with colon codes. The text stays in the field until the dialog is closed. */
  onSend: (text: string) => Promise<unknown>;
  buttonHeight?: number;
  /** The buttons bounce in, one after the other. */
  bouncing?: boolean;
};

export function WritingDialog({ prompt, onSend, buttonHeight, bouncing }: Props) {
  const { t } = useLocale();
  const { paperBg, textColor } = useTheme();
  const close = useClose();
  const width = useDialogWidth();
  const scroller = useRef<ScrollView>(null);
  const [text, setText] = useState('');
  const [attempt, sending] = useOneAtATime();
  const after = (delay: number) => (bouncing ? BounceInRight.delay(delay) : undefined);

  function send() {
    if (!text) return showToast('You need to write something to comment.', 'error', ToastPosition.TOP);
    void attempt(() => onSend(emojisToColons(text)));
  }

  return (
    <Col padding={0} width={width} rowGap={10}>
      <Paper maxHeight={300} padding={15} borderRadius={15}>
        <ScrollView
          ref={scroller}
          style={styles.scroller}
          keyboardShouldPersistTaps="handled"
          onContentSizeChange={() => scroller.current?.scrollToEnd()}
        >
          <StyledText weight={600} style={styles.prompt}>{`${t(prompt)}:`}</StyledText>
          <StyledTextInput
            aria-label={t(prompt)}
            mode="flat"
            multiline
            autoFocus
            disableFullscreenUI
            backgroundColor={paperBg}
            underlineColor="transparent"
            activeUnderlineColor="transparent"
            cursorColor={textColor}
            style={styles.field}
            contentStyle={styles.text}
            value={text}
            onChangeText={setText}
          />
        </ScrollView>
      </Paper>
      <Row width="100%" justifyContent="flex-end" colGap={10}>
        <ReanimatedButton
          kind="plain"
          height={buttonHeight}
          entering={after(600)}
          title={t('Cancel')}
          onPress={close}
        />
        <ReanimatedButton
          kind="accent"
          height={buttonHeight}
          entering={after(900)}
          title={t('Send')}
          loading={sending}
          onPress={send}
        />
      </Row>
    </Col>
  );
}

const styles = StyleSheet.create({
  scroller: { width: '100%' },
  prompt: { marginBottom: 10 },
  field: { minHeight: 100 },
  text: { paddingLeft: 0, paddingRight: 0 },
});

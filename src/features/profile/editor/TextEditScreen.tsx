import { useRef, useState } from 'react';
import { Keyboard, type ScrollView, StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import { colonsToEmoji, emojisToColons } from '@/model/text/emoji';
import { plainPunctuation } from '@/model/text/plainPunctuation';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { DismissButton } from '@/ui/headers/DismissButton';
import { HeaderTextButton } from '@/ui/headers/HeaderTextButton';
import { HeaderTitle } from '@/ui/headers/HeaderTitle';
import { useHeader } from '@/ui/headers/useHeader';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';

type Props = {
  title: string;
  /** Its emoji are colon codes, as are those of the saved text. */
  value: string;
  /** What the whole saved text must match, in any letter case. */
  regex?: string;
  /** Tells whether the text is stored. If not, it has told the member why, and the editor stays open. */
  onSave: (text: string) => Promise<boolean>;
};

declare module '@/core/navigation/routes' {
  interface Routes {
    TextEditScreen: Props;
  }
}

const matches = (text: string, regex?: string) => !regex || new RegExp(`^(?:${regex})$`, 'i').test(text);

/** A whole screen for one free text. */
export function TextEditScreen({ title, value, regex, onSave }: Props) {
  const { paperBg } = useTheme();
  const close = useClose();
  const scroll = useRef<ScrollView>(null);
  const [attempt, saving] = useOneAtATime();
  const [typed, setTyped] = useState(() => colonsToEmoji(value));
  const [invalid, setInvalid] = useState(false);
  // A browser's field doesn't grow with its text.
  const [textHeight, setTextHeight] = useState<number>();

  async function handleSave() {
    Keyboard.dismiss();
    const text = emojisToColons(plainPunctuation(typed.trim()));
    const valid = matches(text, regex);
    setInvalid(!valid);
    if (valid && (await onSave(text))) close();
  }

  function handleClear() {
    setTyped('');
    setTextHeight(undefined);
  }

  useHeader({
    left: <HeaderLeft title={title} onDismiss={close} />,
    right: <HeaderRight saving={saving} onClear={handleClear} onSave={() => attempt(handleSave)} />,
  });

  return (
    <ScrollScreen ref={scroll} endSpace={20} onContentSizeChange={() => scroll.current?.scrollToEnd()}>
      <Paper padding={0}>
        <StyledTextInput
          multiline
          disableFullscreenUI
          label={title}
          aria-label={title}
          backgroundColor={paperBg}
          value={typed}
          onChangeText={setTyped}
          onContentSizeChange={({ nativeEvent }) => setTextHeight(nativeEvent.contentSize.height)}
          contentStyle={{ minHeight: textHeight }}
        />
        <View style={styles.blank} />
      </Paper>
      {invalid && <ErrorAlert error="Invalid characters in text." />}
    </ScrollScreen>
  );
}

/** In the centre, the title would run into the two buttons on a narrow phone. */
function HeaderLeft({ title, onDismiss }: { title: string; onDismiss: () => void }) {
  return (
    <Row width="100%" wrap="nowrap" colGap={0}>
      <DismissButton onPress={onDismiss} />
      <View style={styles.title}>
        <HeaderTitle>{title}</HeaderTitle>
      </View>
    </Row>
  );
}

type HeaderRightProps = { saving: boolean; onClear: () => void; onSave: () => void };

function HeaderRight({ saving, onClear, onSave }: HeaderRightProps) {
  const { t } = useLocale();
  return (
    <Row wrap="nowrap" colGap={0}>
      <HeaderTextButton title={t('Clear')} disabled={saving} onPress={onClear} />
      <HeaderTextButton title={t('Save')} loading={saving} onPress={onSave} />
    </Row>
  );
}

const styles = StyleSheet.create({ blank: { width: 100, height: 100 }, title: { flex: 1 } });

/*
 * Draws the sign-in buttons, which differ in colours and icon but share one caption. They hold no
 * state and know nothing of the terms or of signing in: a press goes straight to the caller's
 * onPress.
 */
import GOOGLE_ICON from '@assets/googleicon.png';
import type { ReactNode } from 'react';
import { Image, StyleSheet } from 'react-native';
import AtSymbolIcon from 'react-native-heroicons/outline/AtSymbolIcon';
import { useLocale } from '@/core/language/useLocale';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Row } from '@/ui/layout/Row';
import { StyledTextResized } from '@/ui/text/StyledTextResized';

type Props = { onPress: () => void };

export function GoogleButton({ onPress }: Props) {
  return (
    <Button width="100%" buttonColor="#FFF" onPress={onPress}>
      <Caption
        text="Continue with Google"
        color="#000"
        icon={<Image source={GOOGLE_ICON} style={styles.logo} />}
      />
    </Button>
  );
}

export function AppleButton({ onPress }: Props) {
  return (
    <Button width="100%" buttonColor="#000" onPress={onPress}>
      <Caption text="Continue with Apple" color="#FFF" />
    </Button>
  );
}

export function EmailButton({ onPress }: Props) {
  return (
    <Button kind="primary" width="100%" onPress={onPress}>
      <Caption text="Continue with E-mail" color="#FFF" icon={<AtSymbolIcon size={20} color="#FFF" />} />
    </Button>
  );
}

/**
 * Translates the text itself, so the buttons pass keys and not finished sentences. The row doesn't
 * wrap, which keeps the icon beside the text, and without an icon the text stands alone. The text
 * is at most 240 wide, so a long translation can't push the icon out.
 */
function Caption({ text, color, icon }: { text: TextKey; color: string; icon?: ReactNode }) {
  const { t } = useLocale();
  return (
    <Row wrap="nowrap" colGap={10}>
      {icon}
      <StyledTextResized text={t(text)} color={color} weight={600} maxCharacters={10} style={styles.text} />
    </Row>
  );
}

const styles = StyleSheet.create({ logo: { width: 20, height: 20 }, text: { maxWidth: 240 } });

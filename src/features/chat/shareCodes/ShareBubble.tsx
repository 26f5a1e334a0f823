import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import type { Maybe } from '@/model/maybe';
import { translateIfKnown } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';
import { getCustomMessageIcon, getCustomMessageText, handleCustomMessagePress } from './shareCodes';

type Props = { text: string; sent: boolean; senderUsername: Maybe<string> };

/** What a bubble holds in place of a share code. The member's own is the mirror image of a received one. */
export function ShareBubble({ text, sent, senderUsername }: Props) {
  const { t } = useLocale();
  const theme = useTheme();
  const openMember = useOpenMember();
  const align = sent ? 'right' : 'left';
  return (
    <Touchable
      onPress={() => handleCustomMessagePress(text, { sent, senderUsername, openMember })}
      style={[styles.row, sent && styles.mirrored]}
    >
      <View aria-hidden>{getCustomMessageIcon(text, theme, 38)}</View>
      <View style={styles.yielding}>
        <StyledText color={theme.colors.blue} align={align}>
          {translateIfKnown(t, getCustomMessageText(text))}
        </StyledText>
        <StyledText size={14} color={theme.colors.gray} align={align}>
          {t('Press to view')}
        </StyledText>
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 20, flexShrink: 1 },
  mirrored: { flexDirection: 'row-reverse' },
  yielding: { flexShrink: 1 },
});

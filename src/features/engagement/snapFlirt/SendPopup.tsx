import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { ZoomIn, ZoomOut } from 'react-native-reanimated';
import type { UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import { Button } from '@/ui/controls/Button';
import { StyledRNTextInput } from '@/ui/controls/StyledRNTextInput';
import { TapBeside } from '@/ui/controls/TapBeside';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { CloseCross } from '@/ui/icons/CloseCross';
import { Row } from '@/ui/layout/Row';
import { useKeyboardHeight } from '@/ui/layout/systemRoom';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { NightBox } from './NightBox';
import { LONGEST_FLIRT, useFlirtMessage } from './useFlirtMessage';

type Props = { width: number; user: UserListFragment; close: () => void; onSend: () => void };

/** The card in which a snap flirt is written. It scrolls where the keyboard leaves it too little room. */
export function SendPopup({ width, user, close, onSend }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const keyboard = useKeyboardHeight();
  const message = useFlirtMessage(user._id, () => {
    close();
    onSend();
  });

  return (
    <View style={[styles.layer, { paddingBottom: keyboard + 10 }]}>
      <TapBeside onPress={Keyboard.dismiss} />
      <NightBox
        entering={ZoomIn}
        exiting={ZoomOut}
        style={[styles.card, { width: Math.min(width - 80, 400) }]}
      >
        <ScrollView
          keyboardShouldPersistTaps="handled"
          style={styles.wide}
          contentContainerStyle={styles.column}
        >
          <StyledText
            role="heading"
            size={28}
            weight={900}
            color={colors.pink}
            align="center"
            style={styles.title}
          >
            {verbPhrase(t, 'Send', 'Snap Flirt')}
          </StyledText>
          <Receiver user={user} />
          <FlirtField text={message.text} onType={message.type} />
          {message.suggesting ? (
            <View style={styles.centred}>
              <Spinner />
              <StyledText color={colors.pink}>{t('AI is working...')}</StyledText>
            </View>
          ) : (
            <Button kind="accent" title={t('Let AI suggest')} onPress={message.suggest} />
          )}
          <StyledText size={14} color={colors.gray} align="center">
            {t("AI will suggest a suitable flirt based on the user's profile.")}
          </StyledText>
          {message.sending ? (
            <Spinner />
          ) : (
            <Button
              kind="warm"
              title={t('Send')}
              width="100%"
              disabled={!message.canSend}
              onPress={message.send}
            />
          )}
        </ScrollView>
        <CloseCross size={24} onPress={close} style={styles.cross} />
      </NightBox>
      {keyboard === 0 && <View style={styles.lift} />}
    </View>
  );
}

function Receiver({ user }: { user: UserListFragment }) {
  const { colors } = useTheme();
  const openMember = useOpenMember();
  const { city, country } = user.profile?.location ?? {};
  return (
    <Row colGap={10} wrap="nowrap" maxWidth="100%">
      <Touchable aria-label={user.username} onPress={() => openMember(user)}>
        <MemberAvatar member={user} size={60} />
      </Touchable>
      <View style={styles.yielding}>
        <StyledText size={20} weight={900} color={colors.white} numberOfLines={1}>
          {user.username}
        </StyledText>
        <StyledText color={colors.white}>{[city, country].filter(Boolean).join(', ')}</StyledText>
      </View>
    </Row>
  );
}

function FlirtField({ text, onType }: { text: string; onType: (text: string) => void }) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  return (
    <Paper padding={0} borderRadius={12} alignItems="flex-end">
      <StyledRNTextInput
        multiline
        disableFullscreenUI
        placeholder={t('Write a flirt message...')}
        placeholderTextColor={colors.gray}
        backgroundColor={paperBg}
        value={text}
        onChangeText={onType}
        style={styles.field}
      />
      <StyledText size={14} color={colors.gray} style={styles.counter}>
        {`${text.length}/${LONGEST_FLIRT}`}
      </StyledText>
    </Paper>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', paddingTop: 10 },
  lift: { height: 110, flexShrink: 1000 },
  card: { flexShrink: 1, borderRadius: 20, overflow: 'hidden' },
  wide: { width: '100%', flexGrow: 0 },
  column: { alignItems: 'center', gap: 14, padding: 16 },
  title: { marginTop: 14 },
  centred: { alignItems: 'center' },
  yielding: { flexShrink: 1 },
  field: {
    height: 76,
    padding: 10,
    paddingBottom: 0,
    fontSize: 16,
    textAlignVertical: 'top',
    outlineWidth: 0,
  },
  counter: { paddingHorizontal: 10, paddingBottom: 4 },
  cross: { position: 'absolute', top: 2, right: 2 },
});

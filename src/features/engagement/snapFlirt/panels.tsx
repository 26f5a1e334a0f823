import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown, ZoomIn } from 'react-native-reanimated';
import type { UserListFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import type { TextKey } from '@/model/translate';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { Row } from '@/ui/layout/Row';
import { useCoveredFoot } from '@/ui/layout/systemRoom';
import { useWidth } from '@/ui/layout/windowSize';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { StyledTextResized } from '@/ui/text/StyledTextResized';
import { NightBox } from './NightBox';

export const usePanelHeight = () => 180 + useCoveredFoot();

export function BottomPanel({ children }: { children: ReactNode }) {
  const box = {
    width: Math.min(useWidth() - 10, 400),
    minHeight: usePanelHeight(),
    paddingBottom: useCoveredFoot(),
  };
  return (
    <NightBox entering={SlideInDown} exiting={SlideOutDown} style={[styles.panel, box]}>
      {children}
    </NightBox>
  );
}

function Headline({ text }: { text: TextKey }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <StyledTextResized
      text={t(text)}
      size={28}
      maxTotalCharacters={20}
      weight={900}
      color={colors.pink}
      align="center"
    />
  );
}

export function NoSnaps() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();

  function purchase() {
    track('purchase_snapflirt_pressed');
    openModal('SnapFlirtModal');
  }

  return (
    <>
      <StyledText size={22} weight={900} color={colors.pink}>
        {t('Ohh no!')}
      </StyledText>
      <StyledText size={18} weight={700} color={colors.white} align="center">
        {t('No more snaps today')}
      </StyledText>
      <StyledText size={12} color={colors.gray} align="center">
        {t('Wait until tomorrow or puchase more')}
      </StyledText>
      <Button kind="warm" title={verbPhrase(t, 'Purchase', t('Snap Flirts'))} onPress={purchase} />
    </>
  );
}

export function TapToSearch({ onPress }: { onPress: () => void }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Touchable onPress={onPress} style={styles.block}>
      <View style={styles.hand}>
        <LottieAnimation animationName="tap" autoPlay loop width={150} height={150} />
      </View>
      <Headline text="Tap to search" />
      <StyledText color={colors.white} align="center">
        {t('Start chats without matching')}
      </StyledText>
    </Touchable>
  );
}

export function Searching() {
  return (
    <Animated.View entering={ZoomIn.delay(300)} style={styles.block}>
      <Headline text="Searching" />
      <Spinner />
    </Animated.View>
  );
}

type FoundProps = { member: UserListFragment; onCompose: () => void; onNext: () => void };

export function Found({ member, onCompose, onNext }: FoundProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const track = useTrack();

  function next() {
    track('next_snapflirt_pressed');
    onNext();
  }

  return (
    <>
      <Row wrap="nowrap">
        <LottieAnimation animationName="heart" autoPlay loop={false} width={50} height={50} />
        <Headline text="Yay! Found" />
      </Row>
      <StyledText size={20} weight={900} color={colors.white} numberOfLines={1}>
        {member.username}
      </StyledText>
      <Row wrap="nowrap" width="100%" justifyContent="center">
        <View style={styles.counterweight} />
        <Button kind="primary" title={verbPhrase(t, 'Send', 'Snap Flirt')} onPress={onCompose} />
        <Touchable onPress={next} style={styles.next}>
          <StyledText color={colors.gray}>{t('Next')}</StyledText>
        </Touchable>
      </Row>
    </>
  );
}

/** Floats above the panel. */
export function FoundAvatar({ member }: { member: UserListFragment }) {
  const track = useTrack();
  const openMember = useOpenMember();
  const bottom = usePanelHeight() + 20;

  function open() {
    track('show_snapflirt_usermodal');
    openMember(member);
  }

  return (
    <Animated.View entering={ZoomIn.delay(800)} style={[styles.avatar, { bottom }]}>
      <Touchable aria-label={member.username} onPress={open}>
        <MemberAvatar member={member} size={80} />
      </Touchable>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    bottom: 0,
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 10,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  block: { alignSelf: 'stretch', alignItems: 'center' },
  // The animation has wide empty margins.
  hand: { marginVertical: -26 },
  counterweight: { flex: 1 },
  next: { flex: 1, minWidth: 60, minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  avatar: { position: 'absolute' },
});

import BACKGROUND_POSTER from '@assets/login/bgPoster.jpg';
import BACKGROUND_VIDEO from '@assets/login/bgVideo.mp4';
import LOGO_ICON from '@assets/logo-small.png';
import WORD_MARK from '@assets/logo-text-white.png';
import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'expo-status-bar';
import { type Ref, useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, useColorScheme, View } from 'react-native';
import Animated, { BounceIn, BounceInRight, ZoomInRotate } from 'react-native-reanimated';
import { useLocale } from '@/core/language/useLocale';
import { openModal, useDialogs } from '@/core/navigation/dialogs';
import { onDemand } from '@/core/navigation/onDemand';
import { audioClick3 } from '@/core/sounds';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { VideoPlayer } from '@/device/media/video/VideoPlayer';
import { onBack } from '@/device/system/back';
import { hapticImpactLight } from '@/device/system/haptics';
import { onEscape } from '@/device/system/keyboard';
import { fill } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { TapBeside } from '@/ui/controls/TapBeside';
import { Touchable } from '@/ui/controls/Touchable';
import { StyledText } from '@/ui/text/StyledText';
import { useJoin } from './useJoin';

declare module '@/core/navigation/routes' {
  interface Routes {
    Login: undefined;
  }
}

const LoginCard = onDemand(async () => (await import('./LoginCard')).LoginCard);
const Flag = onDemand(async () => (await import('@/features/languages/flags/Flag')).Flag);

const withHaptic = (action: () => void) => () => {
  hapticImpactLight();
  action();
};

export function LoginScreen() {
  const focused = useIsFocused();
  const colorScheme = useColorScheme();
  const [showAuth, setShowAuth] = useState(false);
  const joinBlock = useRef<View>(null);
  const [join, joining] = useJoin(() => joinBlock.current !== null);

  useEffect(
    () => useAuthStore.getState().setTheme(colorScheme === 'light' ? 'light' : 'dark'),
    [colorScheme],
  );

  // A keyboard or a screen reader cannot tap the background to get back to Join.
  useEffect(() => {
    if (!showAuth || !focused) return;
    function hideCard() {
      const inFront = useDialogs.getState().length === 0;
      if (inFront) setShowAuth(false);
      return inFront;
    }
    const listeners = [onBack(hideCard), onEscape(hideCard)];
    return () => listeners.forEach((end) => end());
  }, [showAuth, focused]);

  return (
    <View style={styles.screen}>
      {focused && <StatusBar style="light" />}
      <TapBeside testID="login-background" onPress={() => setShowAuth(false)}>
        <Image source={BACKGROUND_POSTER} resizeMode="cover" style={styles.cover} />
        <VideoPlayer source={BACKGROUND_VIDEO} playing={focused} loop muted style={styles.cover} />
      </TapBeside>
      <Brand />
      {showAuth ? (
        <LoginCard />
      ) : (
        <JoinBlock ref={joinBlock} joining={joining} onJoin={join} onMember={() => setShowAuth(true)} />
      )}
    </View>
  );
}

function Brand() {
  const { t, lang } = useLocale();

  function pickLanguage() {
    audioClick3();
    openModal('PickerLangModal');
  }

  return (
    <View style={styles.brand}>
      <View accessible role="img" aria-label="Talvoren" style={styles.logos}>
        <Animated.View entering={ZoomInRotate.delay(800)}>
          <Image source={LOGO_ICON} resizeMode="contain" style={styles.logoIcon} />
        </Animated.View>
        <Animated.View entering={BounceIn}>
          <Image source={WORD_MARK} resizeMode="contain" style={styles.wordMark} />
        </Animated.View>
      </View>
      <Animated.View entering={BounceInRight.delay(1200)} style={styles.languagePlace}>
        <Touchable onPress={withHaptic(pickLanguage)} style={styles.language}>
          <StyledText size={18} weight={900} color="#FFF" shadow="#000">
            {t('Language')}
          </StyledText>
          <Flag code={lang} width={30} height={40} />
        </Touchable>
      </Animated.View>
    </View>
  );
}

type JoinProps = { ref: Ref<View>; joining: boolean; onJoin: () => void; onMember: () => void };

function JoinBlock({ ref, joining, onJoin, onMember }: JoinProps) {
  const { t } = useLocale();
  return (
    <Animated.View entering={BounceIn.delay(500)} style={styles.joinPlace}>
      <View ref={ref} style={styles.join}>
        <Button
          kind="primary"
          loading={joining}
          paddingLeft={36}
          paddingRight={36}
          onPress={withHaptic(onJoin)}
        >
          <StyledText weight={900} color="#FFF" align="center">
            {fill(t('Join {{1}} Now!'), 'Talvoren')}
          </StyledText>
        </Button>
        <Touchable onPress={withHaptic(onMember)} style={styles.member}>
          <StyledText weight={900} color="#FFF" align="center">
            {t("I'm already a member")}
          </StyledText>
        </Touchable>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#000' },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  brand: { width: 250, marginTop: 80, pointerEvents: 'box-none' },
  logos: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  logoIcon: { width: 56, height: 56 },
  wordMark: { width: 180, height: 70 },
  languagePlace: { alignSelf: 'flex-end', marginTop: -10 },
  language: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  joinPlace: { position: 'absolute', bottom: 68, left: 20, right: 20, alignItems: 'center' },
  // The link's padding makes up the 20 above it and the 80 below.
  join: { alignItems: 'center', gap: 8, opacity: 0.9 },
  member: { padding: 12 },
});

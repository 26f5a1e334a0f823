/*
 * Offers the sign-in buttons and holds each action back until the terms are accepted. The first
 * press opens the terms dialog and remembers the pressed action; later presses on the same card
 * run theirs at once. Google and Apple go to the outside sign-in hook, email to the login dialog.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { SlideInDown, SlideOutDown, ZoomIn, ZoomOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useLater } from '@/core/timers';
import { hasAppleSignIn } from '@/device/signIn/appleSignIn';
import { useVersionCheck } from '@/ui/dialogs/version/useVersionCheck';
import { Spinner } from '@/ui/feedback/Spinner';
import { askForTerms } from './askForTerms';
import { AppleButton, EmailButton, GoogleButton } from './ContinueButtons';
import { useOutsideSignIn } from './useOutsideSignIn';

/**
 * Milliseconds between accepting and acting. Accept runs while the terms dialog is still closing,
 * and the wait gives it time to go before a prompt or another dialog comes up.
 */
const AFTER_TERMS_DELAY = 300;

/**
 * Guards against a second login dialog: a press just after accepting runs at once, and the delayed
 * action then finds the dialog open.
 */
function openLogin() {
  if (!isModalOpen('LoginModal')) openModal('LoginModal');
}

/** The ways in for a member. Each card asks once for the terms. */
export function LoginCard() {
  const { bottom } = useSafeAreaInsets();
  const later = useLater();
  const [termsAccepted, setTermsAccepted] = useState(false);
  const { continueWith, sending } = useOutsideSignIn();
  useVersionCheck();

  // Acceptance lives in the card's state, so it is gone when the card is unmounted. On cancel the
  // flag stays false and the action is dropped.
  function handleAcceptTerms(action: () => void) {
    if (termsAccepted) return action();
    askForTerms(() => {
      setTermsAccepted(true);
      later(action, AFTER_TERMS_DELAY);
    });
  }

  return (
    <Animated.View entering={SlideInDown} exiting={SlideOutDown} style={styles.place}>
      {sending && (
        <Animated.View entering={ZoomIn} exiting={ZoomOut} style={styles.spinner}>
          <Spinner />
        </Animated.View>
      )}
      <View style={[styles.panel, { paddingBottom: 50 + bottom }]}>
        {hasAppleSignIn() && <AppleButton onPress={() => handleAcceptTerms(() => continueWith('apple'))} />}
        <GoogleButton onPress={() => handleAcceptTerms(() => continueWith('google'))} />
        <EmailButton onPress={() => handleAcceptTerms(openLogin)} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  place: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  spinner: { position: 'absolute', top: -100 },
  panel: {
    width: '100%',
    maxWidth: 400,
    gap: 20,
    padding: 40,
    borderTopLeftRadius: 40,
    borderTopRightRadius: 40,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
});

import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { ZoomIn, ZoomOut } from 'react-native-reanimated';
import { SIGNUP_SET_INVITED_BY } from '@/api/auth';
import { INVITE_LINK_PREFIX } from '@/core/addresses';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { CodeScanner, useScannerReady } from '@/device/media/CodeScanner';
import { Button } from '@/ui/controls/Button';
import { StyledText } from '@/ui/text/StyledText';
import { StepField } from './frame/StepField';
import { StepFrame } from './frame/StepFrame';
import { type StepProps, useSignupStep } from './frame/useSignupStep';

declare module '@/core/navigation/routes' {
  interface Routes {
    SignupInviteScreen: StepProps;
  }
}

export function SignupInviteScreen({ userId = '' }: StepProps) {
  const { t } = useLocale();
  const { goTo } = useSignupStep(userId);
  const [inviteCode, setInviteCode] = useState('');
  const [scanning, setScanning] = useState(false);
  const [setInvitedBy, saving] = useAction(SIGNUP_SET_INVITED_BY, {
    onSuccess: () => leave('signup_invite_completed'),
    logAs: 'signupSetInvitedBy error',
  });

  function leave(event: string) {
    setScanning(false);
    goTo('SignupBasicScreen', event);
  }

  function pressContinue() {
    if (inviteCode) void setInvitedBy({ userId, inviteCode });
  }

  function takeCode(data: string) {
    setInviteCode(data.replace(INVITE_LINK_PREFIX, ''));
    setScanning(false);
  }

  return (
    <StepFrame
      heading={t('Nearly done! Did you receive an invite code?')}
      bar={{
        enabled: inviteCode !== '',
        loading: saving,
        onPress: pressContinue,
        skip: () => leave('signup_invite_skipped'),
        skipText: t('Skip this'),
      }}
    >
      <StyledText>
        {t('If you have an invite code from a friend, enter it here. If not, you can skip this step.')}
      </StyledText>
      <StepField
        value={inviteCode}
        onChangeText={setInviteCode}
        onSubmitEditing={pressContinue}
        placeholder={t('Type invite code')}
      />
      <Button kind="gold" title={t('Scan QR Code')} onPress={() => setScanning(!scanning)} />
      {scanning && <QRScanner onBarcodeScanned={takeCode} />}
    </StepFrame>
  );
}

const SCANNER_SIZE = 200;

function QRScanner({ onBarcodeScanned }: { onBarcodeScanned: (data: string) => void }) {
  const { colors } = useTheme();
  const ready = useScannerReady();
  const inFront = useIsFocused();
  return (
    <Animated.View entering={ZoomIn} exiting={ZoomOut} style={[styles.frame, { borderColor: colors.pink }]}>
      {ready && <CodeScanner size={SCANNER_SIZE} resting={!inFront} onCode={onBarcodeScanned} />}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  frame: {
    alignSelf: 'center',
    boxSizing: 'content-box',
    width: SCANNER_SIZE,
    height: SCANNER_SIZE,
    borderWidth: 2,
  },
});

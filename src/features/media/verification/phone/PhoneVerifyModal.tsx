import type { CountryCode } from 'libphonenumber-js/mobile';
import { useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import { ADD_PHONE_NUMBER } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { isModalOpen, openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { showError, showToast, ToastPosition } from '@/core/toasts';
import { Touchable } from '@/ui/controls/Touchable';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { mobileNumberOf } from './countries';
import { PhoneDialog } from './PhoneDialog';
import { PhoneField } from './PhoneField';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    PhoneVerifyModal: undefined;
  }
}

const CODE_DIALOG_DELAY = 2000;

function askForCode() {
  if (!isModalOpen('SMSCodeModal')) openModal('SMSCodeModal');
}

function onCodeSent() {
  showToast('We sent you a verification code via SMS.', 'success', ToastPosition.TOP);
  // It outlasts this dialog: the code is on its way in any case.
  setTimeout(askForCode, CODE_DIALOG_DELAY);
}

export function PhoneVerifyModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [typed, setTyped] = useState('');
  const [country, setCountry] = useState<CountryCode>('SE');
  const mobile = mobileNumberOf(typed, country);
  const [addPhoneNumber] = useAction(ADD_PHONE_NUMBER, {
    onSuccess: onCodeSent,
    onError: (error) => showError(error, ToastPosition.TOP),
  });

  function handleSend() {
    if (!mobile) return showToast('You must enter a valid phone number.', 'error', ToastPosition.TOP);
    Keyboard.dismiss();
    void addPhoneNumber({ phoneNumber: mobile.number });
  }

  return (
    <PhoneDialog title={t('Phone number verification')}>
      <StyledText color={colors.gray}>
        {t(
          'Add your phone number here with country code. We will send you a verification code via SMS. Your phone number will never be displayed to other members.',
        )}
      </StyledText>
      <Row wrap="nowrap" alignItems="stretch">
        <PhoneField
          typed={typed}
          country={mobile?.country ?? country}
          onType={setTyped}
          onChooseCountry={setCountry}
          onSubmit={handleSend}
        />
        <Touchable aria-label={t('Send')} onPress={handleSend} style={styles.send}>
          <ReadableIcon Icon={PaperAirplaneIcon} size={32} color={mobile ? colors.blue : colors.gray} />
        </Touchable>
      </Row>
      <Touchable onPress={askForCode}>
        <StyledText size={18} align="center" color={colors.blue}>
          {t('I have an SMS code already')}
        </StyledText>
      </Touchable>
    </PhoneDialog>
  );
}

const styles = StyleSheet.create({ send: { flex: 1, alignItems: 'center', justifyContent: 'center' } });

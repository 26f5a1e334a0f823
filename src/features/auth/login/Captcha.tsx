import { Modal } from 'react-native';
import { WEB_ORIGIN } from '@/core/addresses';
import { useLocale } from '@/core/language/useLocale';
import { HtmlFrame } from '@/device/views/web/HtmlFrame';
import { type CaptchaEvent, captchaPage, type CaptchaVersion } from './captchaPage';

type Props = { version: CaptchaVersion; onEnd: (event: CaptchaEvent) => void };

/** One check that a human is signing in, above everything else. It runs as long as it is drawn. */
export function Captcha({ version, onEnd }: Props) {
  const { t } = useLocale();
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => onEnd({ type: 'closed' })}
    >
      <HtmlFrame
        html={captchaPage(version)}
        baseUrl={WEB_ORIGIN}
        title={t('Security check')}
        onMessage={(text) => onEnd(JSON.parse(text))}
      />
    </Modal>
  );
}

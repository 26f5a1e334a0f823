import { useState } from 'react';
import { checkAdsConsent } from '@/core/ads/checkAdsConsent';
import { showConsentFlow } from '@/core/ads/useApplovinMAX';
import { useLocale } from '@/core/language/useLocale';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { showToast } from '@/core/toasts';
import { useAppSettings } from '@/core/useAppSettings';
import { appLogger } from '@/device/log';
import { trackingPermission } from '@/device/telemetry/trackingPermission';
import { Button } from '@/ui/controls/Button';
import { Row } from '@/ui/layout/Row';
import { SwitchRow } from '@/ui/lists/SwitchRow';
import { SettingCard } from '@/ui/surfaces/SettingCard';

async function askForConsentAnew() {
  try {
    await showConsentFlow();
    void checkAdsConsent(useAuthStore.getState().setPersonalizedAdsConsent);
  } catch (error) {
    showToast('Error showing ads consent form', 'error');
    appLogger.error('Error showing ads consent form', error);
  }
}

/** A flip in either direction only asks: the switch shows what the member answered the consent form. */
export function PersonalizedAdsCard() {
  const { t } = useLocale();
  const { openSettings } = useAppSettings();
  const consent = useAuthStore('personalizedAdsConsent');
  const [trackingRefused, setTrackingRefused] = useState(false);

  async function flip() {
    if (await trackingPermission.ask()) return askForConsentAnew();
    setTrackingRefused(true);
    showToast('You need to allow tracking to show personalized ads.', 'error');
  }

  return (
    <SettingCard
      heading={t('Personalized ads')}
      explanation={t(
        'Indicate if you want to show ads based on your interests. This will help us to show you more relevant ads.',
      )}
    >
      <SwitchRow label={t('Personalized ads')} value={consent} onChange={flip} />
      {trackingRefused && (
        <Row justifyContent="flex-end">
          <Button kind="blue" title={t('Allow tracking')} onPress={openSettings} />
        </Row>
      )}
    </SettingCard>
  );
}

import { useEffect } from 'react';
import { useLocale } from '@/core/language/useLocale';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { SpendControl } from '@/features/credits/spend/SpendControl';
import { REGULAR_PRICE, spotlightSpend } from '@/features/credits/spend/spends';
import { OwnPortrait } from './OwnPortrait';
import { SpendDialog } from './SpendDialog';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    SpotlightModal: undefined;
  }
}

export function SpotlightModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  useEffect(() => useUiStore.getState().setLastSpotlightModalOpen(new Date().toISOString()), []);

  return (
    <SpendDialog
      title={t('Add Yourself In Spotlight')}
      emblem={<OwnPortrait />}
      text={t(
        "Step into the Spotlight and make your profile and videos visible to all members! Elevate your popularity, it's your time to shine!",
      )}
      border={colors.gradientLogo}
    >
      <SpendControl
        {...spotlightSpend}
        price={REGULAR_PRICE}
        label={`${t('Add Spotlight')} ${REGULAR_PRICE} Credits`}
        tooFew="You need to get more credits to add Spotlight."
        closes="dialogs"
      />
    </SpendDialog>
  );
}

import { useEffect } from 'react';
import { BOOST_HOURS } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useUiStore } from '@/core/stores/useUiStore';
import { useTheme } from '@/core/theme/useTheme';
import { isBoosting } from '@/features/credits/running';
import { SpendControl } from '@/features/credits/spend/SpendControl';
import { boostSpend, REGULAR_PRICE } from '@/features/credits/spend/spends';
import { fill } from '@/model/translate';
import { Counter } from '@/ui/widgets/Counter';
import { OwnPortrait } from './OwnPortrait';
import { SpendDialog } from './SpendDialog';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    BoostModal: undefined;
  }
}

const PITCH =
  'Skip the line and boost your profile. Be seen by more people during {{1}} hours! Your profile and video reels will be shown up to {{2}} times more than usual.';

export function BoostModal() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe('cache-and-network');
  const boosted = isBoosting(me);
  useEffect(() => useUiStore.getState().setLastBoostModalOpen(new Date().toISOString()), []);

  return (
    <SpendDialog
      title={t('Boost Yourself!')}
      emblem={<OwnPortrait />}
      text={boosted ? t('Your profile is currently boosted!') : fill(t(PITCH), BOOST_HOURS, 10)}
      border={colors.gradientLogo}
    >
      {boosted ? (
        <Counter key={me?.boostExpiresDate} expiresDate={me?.boostExpiresDate} textSize={28} />
      ) : (
        <SpendControl
          {...boostSpend}
          price={REGULAR_PRICE}
          label={`${t('Boost Profile')} ${REGULAR_PRICE} Credits`}
          tooFew="You need to get more credits to boost your profile."
          success={fill(t('You boosted your profile! It will be boosted for {{1}} hours.'), BOOST_HOURS)}
          spinnerFor="button"
          closes="dialogsFirst"
        />
      )}
    </SpendDialog>
  );
}

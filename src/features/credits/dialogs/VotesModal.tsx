import { MATCHING } from '@/api/main/matching';
import { ADD_YES_VOTES } from '@/api/store';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { SpendControl } from '@/features/credits/spend/SpendControl';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { SpendDialog } from './SpendDialog';

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    VotesModal: undefined;
  }
}

const PRICE = 100;

export function VotesModal() {
  const { t } = useLocale();
  const { gradientLogo } = useTheme().colors;
  return (
    <SpendDialog
      title={t('Get More Votes')}
      emblem={<GradientIcon iconLib="FontAwesome5" iconName="fire-alt" size={80} gradients={gradientLogo} />}
      text={t('Get more votes and increase your chances of getting matched!')}
      border={gradientLogo}
    >
      <SpendControl
        price={PRICE}
        document={ADD_YES_VOTES}
        variables={{}}
        refetch={[MATCHING]}
        label={`${t('Buy 20 Votes')} - ${PRICE} Credits`}
        tooFew="You need to get more credits to get more votes."
        success="You added 20 more 'yes' votes!"
        sound
        event="yes_votes_purchased"
        spinnerFor="label"
        closes="dialogsAtOnce"
      />
    </SpendDialog>
  );
}

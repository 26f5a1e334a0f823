import CurrencyDollarIcon from 'react-native-heroicons/outline/CurrencyDollarIcon';
import { ADD_GROUP_AD, GROUP_ADS } from '@/api/main/groups';
import type { Group } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { leaveDialogs, openModal } from '@/core/navigation/dialogs';
import { useTheme } from '@/core/theme/useTheme';
import { NotEnoughCreditsNotice } from '@/features/credits/spend/NotEnoughCreditsNotice';
import { useCreditSpend } from '@/features/credits/spend/useCreditSpend';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { GroupAvatar } from './GroupAvatar';
import { GroupDialog } from './GroupDialog';

type Props = { group: Group };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    GroupAdModal: Props;
  }
}

const PRICE = 300;
const NEXT_DIALOG_DELAY = 300;

export function GroupAdModal({ group }: Props) {
  const { t } = useLocale();
  return (
    <GroupDialog title="Promote group">
      <Row justifyContent="center">
        <GroupAvatar group={group} size={150} />
      </Row>
      <StyledText align="center">
        {t(
          'Advertise your group to attract more members. The group will be shown in advertisements sections in the app and on the website.',
        )}
      </StyledText>
      {group.photo ? <CreateAd groupId={group._id} /> : <PhotoNeeded groupId={group._id} />}
    </GroupDialog>
  );
}

function PhotoNeeded({ groupId }: { groupId: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <>
      <StyledText align="center" color={colors.red}>
        {t('You need to upload a group photo to create a new ad.')}
      </StyledText>
      <Button
        kind="primary"
        title={t('Set group image')}
        onPress={() => leaveDialogs(() => openModal('GroupPhotoModal', { groupId }), NEXT_DIALOG_DELAY)}
      />
    </>
  );
}

function CreateAd({ groupId }: { groupId: string }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  const { balance, enough, spend } = useCreditSpend({
    price: PRICE,
    document: ADD_GROUP_AD,
    variables: { groupId },
    refetch: [GROUP_ADS],
    success: 'The group will start to be promoted within a few minutes.',
    sound: true,
    closes: 'dialogs',
  });

  if (!me) return <Pending error={error} onRetry={refetchMe} />;
  return enough ? (
    <Button
      kind="gold"
      title={`${t('Create Ad')} ${PRICE} Credits`}
      icon={<CurrencyDollarIcon size={22} color={colors.dark} />}
      onPress={spend}
    />
  ) : (
    <NotEnoughCreditsNotice
      balance={balance}
      sentence="You need to get more credits to create a new ad."
      color={colors.red}
    />
  );
}

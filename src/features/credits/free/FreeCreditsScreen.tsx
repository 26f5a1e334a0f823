import picture from '@assets/free-credits.jpg';
import { StyleSheet } from 'react-native';
import CameraIcon from 'react-native-heroicons/outline/CameraIcon';
import CheckBadgeIcon from 'react-native-heroicons/outline/CheckBadgeIcon';
import CheckCircleIcon from 'react-native-heroicons/outline/CheckCircleIcon';
import HandThumbUpIcon from 'react-native-heroicons/outline/HandThumbUpIcon';
import PencilIcon from 'react-native-heroicons/outline/PencilIcon';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import { SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { wayTo } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { giveRating, writeReview } from '@/core/useReview';
import type { Maybe } from '@/model/maybe';
import { useRefresh } from '@/ui/controls/useRefresh';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { CoinsIcon } from '@/ui/icons/linkIcons';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { type Link, LinkList } from '@/ui/lists/LinkList';
import { StyledText } from '@/ui/text/StyledText';
import { EarnButton, EarnCard } from './EarnCard';
import { FreeSpin } from './FreeSpin';
import { RewardedAdCard } from './RewardedAdCard';

declare module '@/core/navigation/routes' {
  interface Routes {
    FreeCreditsScreen: undefined;
  }
}

export function FreeCreditsScreen() {
  const { t } = useLocale();
  const { me, error, refetchMe } = useMeQuery('cache-and-network');
  const refreshControl = useRefresh(refetchMe);
  const links: Link[] = [
    { title: 'Invite Friends', Icon: QrCodeIcon, to: wayTo('InviteScreen') },
    { title: 'Surveys with rewards', Icon: CoinsIcon, to: wayTo('SurveysScreen') },
    { title: 'Achievements', Icon: CheckCircleIcon, to: wayTo('AchievementsScreen') },
    { title: 'Give Rating', Icon: HandThumbUpIcon, to: giveRating },
    { title: 'Write Review', Icon: PencilIcon, to: writeReview },
  ];

  return (
    <HeroScreen
      picture={picture}
      title={t('Free Credits')}
      caption={<Balance credits={me?.account?.credits} />}
      titleBottom={12}
    >
      <ScrollScreen refreshControl={refreshControl} endSpace={60}>
        <Col padding={0} paddingTop={10} rowGap={SPACING} alignItems="stretch">
          {!me && error && <ErrorAlert error={error} onRetry={refetchMe} />}
          <FreeSpin />
          <LinkList links={links} />
          <RewardedAdCard me={me} />
          <EarnCard
            title="Add photo verification"
            Icon={CheckBadgeIcon}
            text={t('Add an approved photo verification to your profile and earn 100 credits!')}
          >
            <EarnButton title="Add photo verification" Icon={CameraIcon} onPress={wayTo('VerifyScreen')} />
          </EarnCard>
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}

function Balance({ credits }: { credits: Maybe<number> }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row backgroundColor={colors.dark} colGap={8} style={styles.balance}>
      <StyledText weight={700} color={colors.white}>{`${t('You have')}: ${credits || t('N/A')}`}</StyledText>
      <CoinsIcon size={18} color={colors.white} />
    </Row>
  );
}

const styles = StyleSheet.create({
  balance: {
    alignSelf: 'flex-start',
    marginTop: 8,
    marginLeft: 6,
    paddingVertical: 7,
    paddingHorizontal: 12,
    borderRadius: 12,
  },
});

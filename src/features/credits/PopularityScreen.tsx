import picture from '@assets/popularity.jpg';
import { BOOST_HOURS, SPACING } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { wayTo } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { fill } from '@/model/translate';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { BoostButton } from './BoostButton';
import { getPopularityText } from './popularity';
import { PopularityBar } from './PopularityBar';
import { PopularityItem } from './PopularityItem';
import { isBoosting } from './running';

declare module '@/core/navigation/routes' {
  interface Routes {
    PopularityScreen: undefined;
  }
}

export function PopularityScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  const popularity = me?.popularity ?? 0;

  return (
    <HeroScreen
      picture={picture}
      title={t(getPopularityText(popularity))}
      caption={<Gauge popularity={popularity} />}
      titleBottom={20}
    >
      <ScrollScreen>
        <Col padding={0} paddingTop={10} rowGap={SPACING}>
          {!me && error && <ErrorAlert error={error} onRetry={refetchMe} />}
          <PopularityItem
            title={t('Promote your videos')}
            subtitle={t('Get more engagement!')}
            icon={
              <GradientIcon
                iconLib="MaterialCommunityIcons"
                iconName="movie-open-plus"
                size={32}
                gradients={colors.gradientGold}
              />
            }
            onPress={wayTo('MyReelsScreen')}
          />
          <PopularityItem
            title={t('Boost!')}
            subtitle={fill(t('Boost your profile for {{1}} hours to get more matches.'), BOOST_HOURS)}
            button={<BoostButton size={32} iconSize={20} boosting={isBoosting(me)} />}
            onPress={() => openModal('BoostModal')}
          />
          <PopularityItem
            title={t('Spotlight!')}
            subtitle={t('Promote your profile at the best spot to get more engagement.')}
            icon={<MemberAvatar member={me} size={32} />}
            onPress={() => openModal('SpotlightModal')}
          />
          <PopularityItem
            title={t('Hot Likes!')}
            subtitle={t(
              'Send Hot Likes to get more matches. This is a boosted like that gets more attention.',
            )}
            icon={
              <LottieAnimation
                animationName="hotlike"
                autoPlay
                loop={false}
                width={52}
                height={52}
                margin={-15}
              />
            }
            onPress={() => openModal('HotLikesModal')}
          />
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}

function Gauge({ popularity }: { popularity: number }) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  return (
    <Col width={180} padding={0} paddingTop={6} rowGap={6} alignItems="center">
      <PopularityBar popularity={popularity} backgroundColor={paperBg} />
      <StyledText weight={600} color={colors.white} shadow="black" align="center">
        {t('Your popularity')}
      </StyledText>
    </Col>
  );
}

import { StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { HEADER_ICON_SIZE, MATCH_HEADER_HEIGHT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { openLikes, openMatches } from '@/core/members/openLists';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { hasBoostOffer } from '@/features/match/deck/voteRules';
import type { TextKey } from '@/model/translate';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Touchable } from '@/ui/controls/Touchable';
import { LogoLeftTitle } from '@/ui/headers/LogoLeftTitle';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { Row } from '@/ui/layout/Row';

type Props = { onShowHelp: () => void; onRefresh: () => void };

type Entry = { text: TextKey; glyph: Glyph; follow: () => void; opensDialog?: boolean };

const HOT_LIKE_SIZE = HEADER_ICON_SIZE + 20;

const openOwnMatches = () => openMatches({ adRandom: 0.8 });

const entriesOf = ({ onShowHelp, onRefresh }: Props): Entry[] => [
  {
    text: 'Your matches',
    glyph: { iconLib: 'Ion', iconName: 'heart' },
    follow: openOwnMatches,
    opensDialog: true,
  },
  {
    text: 'People that like you',
    glyph: { iconLib: 'MaterialIcons', iconName: 'thumb-up' },
    follow: openLikes,
    opensDialog: true,
  },
  {
    text: 'Change your filters',
    glyph: { iconLib: 'MaterialIcons', iconName: 'filter-list' },
    follow: () => navigate('FilterScreen'),
    opensDialog: true,
  },
  {
    text: 'Change your location',
    glyph: { iconLib: 'Ion', iconName: 'location' },
    follow: () => openModal('LocationModal'),
    opensDialog: true,
  },
  {
    text: 'Show swipe help',
    glyph: { iconLib: 'MaterialIcons', iconName: 'swipe-right' },
    follow: onShowHelp,
  },
  { text: 'Refresh', glyph: { iconLib: 'MaterialIcons', iconName: 'refresh' }, follow: onRefresh },
];

export function MatchHeader(props: Props) {
  const { t } = useLocale();
  const { gradientPrimary } = useTheme().colors;
  const me = useMe();

  function showOptions() {
    const options = entriesOf(props).map(({ text, glyph, follow, opensDialog }) => ({
      text: t(text),
      icon: <GradientIcon {...glyph} size={24} gradients={gradientPrimary} />,
      onPress: follow,
      opensDialog,
    }));
    openModal('OptionsModal', { title: t('Options'), options });
  }

  return (
    <Animated.View entering={FadeIn.delay(100)} exiting={FadeOut} style={styles.header}>
      <LogoLeftTitle logoTitle />
      <Row wrap="nowrap" colGap={8}>
        <Touchable aria-label={t('Matches')} hitSlop={8} onPress={openOwnMatches}>
          <GradientIcon
            iconLib="Ion"
            iconName="heart"
            size={HEADER_ICON_SIZE - 6}
            gradients={gradientPrimary}
          />
        </Touchable>
        <Touchable aria-label={t('Get more Hot Likes')} onPress={() => openModal('HotLikesModal')}>
          <LottieAnimation
            animationName="hotlike"
            width={HOT_LIKE_SIZE}
            height={HOT_LIKE_SIZE}
            margin={-5}
            autoPlay
            loop={false}
          />
        </Touchable>
        {me && hasBoostOffer(me) && <HeaderIcon type="Bolt" onPress={() => navigate('BoostOfferScreen')} />}
        <HeaderIcon type="Options" onPress={showOptions} />
      </Row>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: MATCH_HEADER_HEIGHT,
    left: 12,
    right: 12,
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});

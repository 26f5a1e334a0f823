import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { HEADER_ICON_SIZE, MATCH_HEADER_HEIGHT } from '@/core/constants';
import { useLocale } from '@/core/language/useLocale';
import { openLikes, openMatches } from '@/core/members/openLists';
import { useMe } from '@/core/members/useMe';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { hasBoostOffer } from '@/features/match/deck/voteRules';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { Touchable } from '@/ui/controls/Touchable';
import { type IconOption, openOptions } from '@/ui/dialogs/openOptions';
import { LogoLeftTitle } from '@/ui/headers/LogoLeftTitle';
import type { Glyph } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { Row } from '@/ui/layout/Row';
import { TopShade } from '@/ui/pictures/TopShade';

type Props = { onShowHelp: () => void; onRefresh: () => void };

const ROW_HEIGHT = 56;
const HOT_LIKE_SIZE = HEADER_ICON_SIZE + 20;

const colored = (glyph: Glyph) =>
  function ColoredGlyph({ size }: { size: number }) {
    return <GradientIcon {...glyph} size={size} gradients={useTheme().colors.gradientPrimary} />;
  };

const openOwnMatches = () => openMatches({ adRandom: 0.8 });

const optionsOf = ({ onShowHelp, onRefresh }: Props): IconOption[] => [
  {
    text: 'Your matches',
    Icon: colored({ iconLib: 'Ion', iconName: 'heart' }),
    onPress: openOwnMatches,
    opensDialog: true,
  },
  {
    text: 'People that like you',
    Icon: colored({ iconLib: 'MaterialIcons', iconName: 'thumb-up' }),
    onPress: openLikes,
    opensDialog: true,
  },
  {
    text: 'Change your filters',
    Icon: colored({ iconLib: 'MaterialIcons', iconName: 'filter-list' }),
    onPress: () => navigate('FilterScreen'),
    opensDialog: true,
  },
  {
    text: 'Change your location',
    Icon: colored({ iconLib: 'Ion', iconName: 'location' }),
    onPress: () => openModal('LocationModal'),
    opensDialog: true,
  },
  {
    text: 'Show swipe help',
    Icon: colored({ iconLib: 'MaterialIcons', iconName: 'swipe-right' }),
    onPress: onShowHelp,
  },
  { text: 'Refresh', Icon: colored({ iconLib: 'MaterialIcons', iconName: 'refresh' }), onPress: onRefresh },
];

export function MatchHeader(props: Props) {
  const { t } = useLocale();
  const { gradientPrimary } = useTheme().colors;
  const me = useMe();

  return (
    <Animated.View entering={FadeIn.delay(100)} exiting={FadeOut} style={styles.head}>
      <TopShade height={MATCH_HEADER_HEIGHT + ROW_HEIGHT} />
      <OnPicture>
        <View style={styles.row}>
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
            {me && hasBoostOffer(me) && (
              <HeaderIcon type="Bolt" onPress={() => navigate('BoostOfferScreen')} />
            )}
            <HeaderIcon type="Options" onPress={() => openOptions('Options', optionsOf(props))} />
          </Row>
        </View>
      </OnPicture>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  head: { position: 'absolute', top: 0, width: '100%', pointerEvents: 'box-none' },
  row: {
    height: ROW_HEIGHT,
    marginTop: MATCH_HEADER_HEIGHT,
    marginHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
});

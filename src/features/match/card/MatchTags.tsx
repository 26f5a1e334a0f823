import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, SlideInDown } from 'react-native-reanimated';
import type { MatchingMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { LottieAnimation } from '@/ui/animation/LottieAnimation';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { chipLines } from './chipLines';

type Props = { user: MatchingMember; top: number; inView: boolean };

const comingAndGoing = { entering: SlideInDown, exiting: FadeOut };

/** Short facts over the foot of a card, cut short where they would rise above `top`. Touches pass through them. */
export function MatchTags({ user: { profile, verifiedPhoto, likesMe }, top, inView }: Props) {
  const { t } = useLocale();
  if (!profile) return null;
  return (
    // A browser would measure and copy them also on the cards out of view, at each vote.
    <Animated.View {...(inView && comingAndGoing)} style={[styles.room, { top }]}>
      <View style={styles.block}>
        {verifiedPhoto && <Verified />}
        {(likesMe?.vote || likesMe?.hot) && <LikesYou hot={!!likesMe.hot} />}
        {chipLines(profile, t).map((texts, line) => (
          <Row key={line} colGap={3} rowGap={3}>
            {texts.map((text, place) => (
              <MatchChip key={place} text={text} />
            ))}
          </Row>
        ))}
      </View>
    </Animated.View>
  );
}

function Verified() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row>
      <CustomIcon iconLib="MaterialCommunityIcons" iconName="check-decagram" size={24} color={colors.green} />
      <StyledText weight={900} color="white" shadow="black">
        {t('Verified')}
      </StyledText>
    </Row>
  );
}

function LikesYou({ hot }: { hot: boolean }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" paddingLeft={hot ? 0 : 10}>
      {hot ? (
        <LottieAnimation animationName="hotlike" autoPlay loop width={80} height={80} margin={-10} />
      ) : (
        <GradientIcon iconLib="MaterialIcons" iconName="thumb-up" size={38} gradients={colors.gradientLogo} />
      )}
      <StyledText size={28} weight={900} color="white" shadow="black" style={styles.shrinking}>
        {t(hot ? 'Hot Likes you!' : 'Likes you!')}
      </StyledText>
    </Row>
  );
}

function MatchChip({ text }: { text: string }) {
  return (
    <View style={styles.chip}>
      <StyledText size={15} weight={600} color="white" numberOfLines={1}>
        {text}
      </StyledText>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    position: 'absolute',
    bottom: 100,
    width: '100%',
    justifyContent: 'flex-end',
    pointerEvents: 'none',
  },
  block: { flexShrink: 1, overflow: 'hidden', paddingHorizontal: 10, rowGap: 3 },
  shrinking: { flexShrink: 1 },
  chip: {
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 15,
    backgroundColor: 'rgba(65, 65, 65, 0.4)',
  },
});

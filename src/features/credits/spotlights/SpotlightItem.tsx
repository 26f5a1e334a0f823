import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn } from 'react-native-reanimated';
import type { Spotlight } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { LiveButton } from '@/features/live/LiveButton';
import { colonsToEmoji } from '@/model/text/emoji';
import { Touchable } from '@/ui/controls/Touchable';
import { getImageSource } from '@/ui/imageSources';
import { CardAvatar, CardContainer, type CardSize } from '@/ui/reels/cardParts';
import { StyledText } from '@/ui/text/StyledText';

type Props = CardSize & { spotlight?: Spotlight; index: number; onPress: () => void };

/** A member's card in the strip. Without a spotlight, or without its member, an empty frame. */
export function SpotlightItem({ spotlight, index, onPress, ...size }: Props) {
  const { t } = useLocale();
  const { screenBg } = useTheme();
  if (!spotlight?.user) return <CardContainer {...size} color={screenBg} />;

  const { user, photo } = spotlight;
  return (
    <Animated.View entering={FadeIn.delay(index * 50)}>
      <Touchable
        aria-label={`${t('Spotlight')}: ${user.username}`}
        activeOpacity={0.8}
        onPress={() => onPress()}
      >
        <CardContainer {...size} color={screenBg}>
          <Picture
            source={getImageSource(photo?.thumbnailUrl)}
            blurhash={photo?.blurhash}
            fadeIn={1000}
            style={StyleSheet.absoluteFill}
          />
          {user.mood ? (
            <StyledText allowFontScaling={false} align="center" style={styles.mood}>
              {colonsToEmoji(user.mood)}
            </StyledText>
          ) : null}
        </CardContainer>
      </Touchable>
      <CardAvatar member={user} fadeDelay={300} onPress={onPress} />
      {user.sendingLive && (
        <View style={styles.live}>
          <LiveButton text={t('LIVE')} height={20} userId={user._id} username={user.username} />
        </View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  live: { position: 'absolute', top: 5, right: 5 },
  mood: { position: 'absolute', right: 6, bottom: 6, minWidth: 20, lineHeight: 20 },
});

import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import type { FullSpotlight } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { chipEnumAsString } from '@/model/member/labels';
import { getAgeForBirthdate } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { shorten } from '@/model/text/shorten';
import { PersonalChip } from '@/ui/controls/AppearChip';
import { Touchable } from '@/ui/controls/Touchable';
import { Row } from '@/ui/layout/Row';
import { Avatar } from '@/ui/pictures/Avatar';
import { StyledText } from '@/ui/text/StyledText';

type Props = { spotlight: FullSpotlight; width: number; height: number; onOpen: () => void };

export function SpotlightCard({ spotlight: { photo, user }, width, height, onOpen }: Props) {
  return (
    <Animated.View testID="spotlight-card" entering={ZoomIn} style={[styles.card, { width, height }]}>
      <Picture
        source={photo?.url ? { uri: photo.url } : null}
        blurhash={photo?.blurhash}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.veil} />
      <View style={styles.about}>
        <Touchable aria-label={user?.username ?? undefined} onPress={() => onOpen()}>
          <Avatar
            size={80}
            imageUrl={user?.profilePhoto?.thumbnailUrl}
            blurhash={user?.profilePhoto?.blurhash}
          />
        </Touchable>
        <OnPicture>
          <About user={user} />
        </OnPicture>
      </View>
    </Animated.View>
  );
}

function About({ user }: Pick<FullSpotlight, 'user'>) {
  const { t } = useLocale();
  const ink = { color: useTheme().colors.white, shadow: 'rgba(0, 0, 0, 0.45)' };
  const { birthDate, location, describeYourself, interests } = user?.profile ?? {};
  const place = [location?.city, location?.county, location?.country];
  return (
    <>
      <StyledText {...ink} size={26} weight={900}>
        {user?.username},{' '}
        <StyledText {...ink} size={26}>
          {getAgeForBirthdate(birthDate)}
        </StyledText>
      </StyledText>
      {place.every(Boolean) && (
        <StyledText {...ink} weight={600}>
          {place.join(', ')}
        </StyledText>
      )}
      {describeYourself ? (
        <StyledText {...ink}>{shorten(colonsToEmoji(describeYourself), 80)}</StyledText>
      ) : null}
      <Row rowGap={5}>
        {interests?.map((interest) => (
          <PersonalChip key={interest}>{chipEnumAsString(interest, t)}</PersonalChip>
        ))}
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  card: { alignSelf: 'center', borderRadius: 12, overflow: 'hidden' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'black', opacity: 0.3 },
  about: { position: 'absolute', left: 10, bottom: 20, width: '90%', alignItems: 'flex-start', gap: 6 },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UserCardFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { type TagKind, UserTag } from '@/features/profile/card/tags';
import { colonsToEmoji } from '@/model/text/emoji';
import type { TextKey } from '@/model/translate';
import { getProfileImageSource } from '@/ui/imageSources';
import { OnlineDot } from '@/ui/pictures/OnlineDot';
import { StyledText } from '@/ui/text/StyledText';

export type Tile = { width: number; height: number; borderRadius?: number };

type Props = Tile & {
  user: UserCardFragment;
  name: string;
  isOnline?: boolean;
  mood?: string | null;
  /** Under the name. */
  children?: ReactNode;
};

const BRIGHT_GREEN = '#25E000';

/** A tile wears the first that holds. */
const tags: { kind: TagKind; title: TextKey; holds: (user: UserCardFragment) => boolean | undefined }[] = [
  { kind: 'ai', title: 'AI', holds: (user) => user.aiCoach },
  { kind: 'match', title: 'Match!', holds: (user) => user.isMatch },
  { kind: 'like', title: 'Likes you!', holds: (user) => user.likesMe?.vote },
  { kind: 'new', title: 'New', holds: (user) => user.isNew },
  { kind: 'popular', title: 'Popular', holds: (user) => user.isPopular },
];

/** The bare tile. */
export function PeopleCardSkeleton({
  borderRadius = 12,
  children,
  ...size
}: Tile & { children?: ReactNode }) {
  const { paperBg } = useTheme();
  return <View style={[styles.tile, { ...size, borderRadius, backgroundColor: paperBg }]}>{children}</View>;
}

export function PeopleCard({ user, name, isOnline, mood, children, ...tile }: Props) {
  const { t } = useLocale();
  const photo = user.profilePhoto;
  const tag = tags.find(({ holds }) => holds(user));
  return (
    <PeopleCardSkeleton {...tile}>
      <Picture
        source={getProfileImageSource(photo?.thumbnailUrl)}
        blurhash={photo?.blurhash}
        style={StyleSheet.absoluteFill}
      />
      <OnPicture>
        <View style={styles.band}>
          <StyledText size={14} weight={600} color="white" shadow="black" numberOfLines={1}>
            {name}
          </StyledText>
          {children}
        </View>
        {user.onlineToday && (
          <StyledText size={12} weight={600} color={BRIGHT_GREEN} style={styles.today}>
            {t('Online today')}
          </StyledText>
        )}
      </OnPicture>
      {tag && (
        <View style={styles.tag}>
          <UserTag kind={tag.kind} title={t(tag.title)} />
        </View>
      )}
      {isOnline && <OnlineDot size={14} style={styles.dot} />}
      {mood ? (
        <StyledText allowFontScaling={false} align="center" style={styles.mood}>
          {colonsToEmoji(mood)}
        </StyledText>
      ) : null}
    </PeopleCardSkeleton>
  );
}

const styles = StyleSheet.create({
  tile: { overflow: 'hidden', justifyContent: 'flex-end' },
  band: {
    padding: 5,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  today: {
    position: 'absolute',
    left: 5,
    bottom: 55,
    paddingHorizontal: 4,
    borderRadius: 6,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  tag: { position: 'absolute', top: 5, left: 5, right: 5 },
  dot: { top: 5, right: 5, opacity: 0.8 },
  mood: { position: 'absolute', right: 0, bottom: 38, width: 24, lineHeight: 24 },
});

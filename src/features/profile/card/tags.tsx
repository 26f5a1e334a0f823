import { StyleSheet, View } from 'react-native';
import { OnPicture } from '@/core/theme/Ground';
import type { Gradient, StyledTheme } from '@/core/theme/themes';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import type { TextKey } from '@/model/translate';
import { StyledText } from '@/ui/text/StyledText';

type Look = { frame: string; gradient: Gradient; ink: string };

const looks = {
  ai: ({ pink, purple, red }) => ({ frame: pink, gradient: [purple, red], ink: 'white' }),
  match: ({ pink, gradientPrimary }) => ({ frame: pink, gradient: gradientPrimary, ink: 'white' }),
  like: ({ pink, green, blue }) => ({ frame: pink, gradient: [green, blue], ink: 'white' }),
  new: ({ pink, gradientGold, dark }) => ({ frame: pink, gradient: gradientGold, ink: dark }),
  popular: ({ orange, gradientGold, dark }) => ({ frame: orange, gradient: gradientGold, ink: dark }),
} satisfies Record<string, (colors: StyledTheme['colors']) => Look>;

export type TagKind = keyof typeof looks;

const byRank: { kind: TagKind; title: TextKey }[] = [
  { kind: 'ai', title: 'AI Dating Coach' },
  { kind: 'match', title: "It's a Match!" },
  { kind: 'like', title: 'Likes you!' },
  { kind: 'new', title: 'New member' },
  { kind: 'popular', title: 'Popular' },
];

/** The one badge that is shown of those that apply. */
export const highestTag = (applies: Partial<Record<TagKind, boolean | null>>) =>
  byRank.find(({ kind }) => applies[kind]);

type Props = { title: string };

/** A member's badge, in the top left corner of the box around it. */
export function UserTag({ kind, title }: Props & { kind: TagKind }) {
  const { frame, gradient, ink } = looks[kind](useTheme().colors);
  return (
    <View style={[styles.container, { backgroundColor: frame }]}>
      <LinearGradient colors={gradient} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} style={styles.gradient}>
        <OnPicture>
          <StyledText size={12} weight={600} color={ink} numberOfLines={1}>
            {title}
          </StyledText>
        </OnPicture>
      </LinearGradient>
    </View>
  );
}

// No view uses these.
export const AiTag = ({ title }: Props) => <UserTag kind="ai" title={title} />;
export const MatchTag = ({ title }: Props) => <UserTag kind="match" title={title} />;
export const LikeTag = ({ title }: Props) => <UserTag kind="like" title={title} />;
export const NewTag = ({ title }: Props) => <UserTag kind="new" title={title} />;
export const PopularTag = ({ title }: Props) => <UserTag kind="popular" title={title} />;

const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, left: 0, borderRadius: 6 },
  gradient: { padding: 3, borderRadius: 6 },
});

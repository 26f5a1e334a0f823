import { StyleSheet, View } from 'react-native';
import Animated, { ZoomIn } from 'react-native-reanimated';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import type { Match } from './actions/useMatch';
import { useAtTop } from './CardScroll';
import { highestTag, UserTag } from './tags';

type Props = { user: User; match: Match; votable: boolean };

const badgeOf = ({ aiCoach, likesMe, isNew, isPopular }: User, match: Match) =>
  highestTag({
    ai: aiCoach,
    match: match.isMatch(),
    like: likesMe?.vote || likesMe?.hot,
    new: isNew,
    popular: isPopular,
  });

/** Under the name: the vote given, which the dimmed button changes, and the member's badge. */
export function Standing({ user, match, votable }: Props) {
  const { t } = useLocale();
  const atTop = useAtTop();
  if (!atTop) return null;

  const badge = badgeOf(user, match);
  const asVoted = (selected: boolean) => ({ selected, buttonSize: 30, opacity: selected ? 1 : 0.3 });
  return (
    <View style={styles.line}>
      {votable && match.hasVoted() && (
        <Animated.View entering={ZoomIn.delay(200)} style={styles.votes}>
          <MatchNoButton {...asVoted(match.hasVotedNo())} iconSize={20} onPress={() => match.vote(false)} />
          <MatchYesButton {...asVoted(match.hasVotedYes())} iconSize={16} onPress={() => match.vote(true)} />
        </Animated.View>
      )}
      {badge && (
        <Animated.View entering={ZoomIn.delay(200)} style={styles.badge}>
          <UserTag kind={badge.kind} title={t(badge.title)} />
        </Animated.View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 8, paddingHorizontal: 10, pointerEvents: 'box-none' },
  votes: { flexDirection: 'row', gap: 5 },
  badge: { width: 230, height: 26, marginTop: 4, flexShrink: 1, pointerEvents: 'none' },
});

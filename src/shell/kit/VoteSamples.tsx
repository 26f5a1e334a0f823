/*
 * Shows the profile badges and a row of vote buttons that share one vote, so choosing yes clears
 * no and the other way round.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { LikeStreakButton } from '@/features/match/streak/LikeStreakButton';
import { AiTag, LikeTag, MatchTag, NewTag, PopularTag } from '@/features/profile/card/tags';
import { MatchHotLikeButton, MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import { Row } from '@/ui/layout/Row';
import { Section } from './Section';

/**
 * The key is both the React key and the text on the badge.
 */
const badges = { AI: AiTag, 'Match!': MatchTag, 'Likes you!': LikeTag, New: NewTag, Popular: PopularTag };

export function VoteSamples() {
  // Has three states: true for yes, false for no, undefined for no vote yet. The no button
  // therefore compares with false, since a mere negation would mark it before any vote. The hot
  // like button sets the vote back to undefined.
  const [vote, setVote] = useState<boolean>();
  return (
    <Section title="Badges and votes">
      <Row>
        {Object.entries(badges).map(([title, Badge]) => (
          <View key={title} style={{ width: 75, height: 22 }}>
            <Badge title={title} />
          </View>
        ))}
      </Row>
      <Row colGap={10} paddingBottom={15}>
        <MatchNoButton
          buttonSize={70}
          iconSize={50}
          selected={vote === false}
          onPress={() => setVote(false)}
        />
        <MatchHotLikeButton buttonSize={70} iconSize={80} onPress={() => setVote(undefined)} />
        <MatchYesButton
          buttonSize={70}
          iconSize={44}
          votes={12}
          selected={vote}
          onPress={() => setVote(true)}
        />
        <LikeStreakButton likeStreakCount={5} likeStreakDays={0} size={100} iconSize={50} />
      </Row>
    </Section>
  );
}

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeOut, ZoomIn, ZoomOut } from 'react-native-reanimated';
import type { UserReelFragment } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { navigate, wayTo } from '@/core/navigation/routes';
import { audioClick3 } from '@/core/sounds';
import { useTheme } from '@/core/theme/useTheme';
import { useMatch } from '@/features/profile/card/actions/useMatch';
import { highestTag, UserTag } from '@/features/profile/card/tags';
import type { TextKey } from '@/model/translate';
import { Touchable } from '@/ui/controls/Touchable';
import { MatchHotLikeButton, MatchNoButton, MatchYesButton } from '@/ui/controls/voteButtons';
import { GradientIcon } from '@/ui/icons/GradientIcon';

type Props = { user: UserReelFragment };

const SIZE = 36;

/** Votes on a reel's owner. */
export function MatchControls({ user }: Props) {
  const me = useMe();
  return me && me._id !== user._id ? <VoteBar user={user} /> : null;
}

function VoteBar({ user }: Props) {
  const { t } = useLocale();
  const match = useMatch(user);
  const tag = highestTag({
    match: match.isMatch(),
    like: match.likesMe(),
    new: user.isNew,
    popular: user.isPopular,
  });
  const asVoted = (selected: boolean) => ({
    selected,
    buttonSize: SIZE,
    iconSize: 20,
    opacity: match.hasVoted() && !selected ? 0.3 : 1,
  });

  return (
    <View style={styles.bar}>
      {tag && (
        <Animated.View entering={ZoomIn.delay(1800)} exiting={FadeOut} style={styles.tag}>
          <UserTag kind={tag.kind} title={t(tag.title)} />
        </Animated.View>
      )}
      <View style={styles.buttons}>
        <ChatButton userId={user._id} />
        <Zooming>
          <MatchNoButton {...asVoted(match.hasVotedNo())} onPress={() => match.vote(false)} />
        </Zooming>
        {!match.hasVoted() && (
          <Animated.View entering={ZoomIn} exiting={ZoomOut}>
            <MatchHotLikeButton buttonSize={SIZE} iconSize={38} onPress={match.voteHotLike} />
          </Animated.View>
        )}
        <Zooming>
          <MatchYesButton {...asVoted(match.hasVotedYes())} onPress={() => match.vote(true)} />
        </Zooming>
        <GiftButton user={user} />
      </View>
    </View>
  );
}

function ChatButton({ userId }: { userId: string }) {
  const { colors } = useTheme();
  const track = useTrack();

  function open() {
    audioClick3();
    track('open_chat_matchscreen');
    navigate('ChatScreen', { userId });
  }

  return (
    <WhiteDisc label="Chat" onPress={open}>
      <GradientIcon
        iconLib="Ion"
        iconName="chatbubble-ellipses"
        size={20}
        gradients={colors.gradientPrimary}
      />
    </WhiteDisc>
  );
}

function GiftButton({ user }: Props) {
  const { colors } = useTheme();
  return (
    <WhiteDisc label="Send gift" onPress={wayTo('SendGiftScreen', { user })}>
      <GradientIcon iconLib="Ion" iconName="gift" size={SIZE * 0.6} gradients={colors.gradientLogo} />
    </WhiteDisc>
  );
}

function WhiteDisc({
  label,
  onPress,
  children,
}: {
  label: TextKey;
  onPress: () => void;
  children: ReactNode;
}) {
  const { t } = useLocale();
  return (
    <Zooming>
      <Touchable aria-label={t(label)} onPress={onPress} style={styles.disc}>
        {children}
      </Touchable>
    </Zooming>
  );
}

const Zooming = ({ children }: { children: ReactNode }) => (
  <Animated.View entering={ZoomIn}>{children}</Animated.View>
);

const styles = StyleSheet.create({
  bar: { alignItems: 'flex-start', pointerEvents: 'box-none' },
  tag: { width: 150, height: 30, pointerEvents: 'none' },
  buttons: { flexDirection: 'row', gap: 15 },
  disc: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
  },
});

import { StyleSheet, View, type ViewStyle } from 'react-native';
import { ReelFeedType } from '@/api/enums';
import type { Me, ReelFragment } from '@/api/types';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { Control, ControlGlyph, Zooming } from './Control';
import { useFollow, useLike, useMarkExplicit, useSave } from './useReelActions';
import { useReelOptions } from './useReelOptions';

type Sound = { isMutedUI: boolean; setIsMutedUI: (muted: boolean) => void };
type OfReel = { reel: ReelFragment };

export type ControlsProps = Sound & {
  reel: ReelFragment;
  me: Me;
  feedType: ReelFeedType | undefined;
};

// What the longest column needs.
const SPACED_HEIGHT = 560;
const PACKED_HEIGHT = 450;

/** Where `room` is short the buttons move together, and then shrink. */
const fitting = (room: number): ViewStyle =>
  room >= SPACED_HEIGHT
    ? { bottom: 60, gap: 20 }
    : {
        bottom: 10,
        gap: 8,
        transformOrigin: 'bottom',
        transform: [{ scale: Math.min(1, room / PACKED_HEIGHT) }],
      };

/** The column of buttons at a reel's right edge. */
export function ReelViewControls({ reel, me, feedType, room, ...sound }: ControlsProps & { room: number }) {
  const { colors } = useTheme();
  const showOptions = useReelOptions(reel, me._id);
  const isOwn = reel.user._id === me._id;

  return (
    <View style={[styles.column, fitting(room)]}>
      {me.moderator && <ExplicitSwitch reel={reel} />}
      <Control label="Options" onPress={showOptions}>
        <ControlGlyph iconLib="Ion" iconName="ellipsis-horizontal" size={30} />
      </Control>
      <Speaker {...sound} />
      {isOwn && (
        <Control label="Promote reel" onPress={() => navigate('PromoteReelScreen', { reel })}>
          <ControlGlyph iconLib="FontAwesome5" iconName="fire-alt" fill={colors.gradientSecondary} />
        </Control>
      )}
      <Owner reel={reel} />
      {feedType !== ReelFeedType.User && <OwnersReels reel={reel} />}
      {!isOwn && <Follow reel={reel} />}
      {!isOwn && <Like reel={reel} />}
      <Control
        label="Comments"
        count={reel.commentsCount}
        onPress={() => openModal('ReelCommentsModal', { reel })}
      >
        <ControlGlyph iconLib="Ion" iconName="chatbubble-outline" />
      </Control>
      {!isOwn && <Save reel={reel} />}
    </View>
  );
}

function ExplicitSwitch({ reel }: OfReel) {
  const { colors } = useTheme();
  const toggle = useMarkExplicit(reel);
  return (
    <Control label={reel.explicit ? 'Mark as non-explicit' : 'Mark as explicit'} onPress={toggle}>
      <ControlGlyph
        iconLib="FontAwesome6"
        iconName="shield-cat"
        fill={reel.explicit ? colors.gradientPrimary : undefined}
      />
    </Control>
  );
}

function Speaker({ isMutedUI, setIsMutedUI }: Sound) {
  function toggle() {
    hapticImpactLight();
    setIsMutedUI(!isMutedUI);
  }

  return (
    <Control label={isMutedUI ? 'Sound on' : 'Sound off'} onPress={toggle}>
      <ControlGlyph iconLib="Octicons" iconName={isMutedUI ? 'mute' : 'unmute'} />
    </Control>
  );
}

function Owner({ reel: { user } }: OfReel) {
  const { colors } = useTheme();
  const track = useTrack();
  const openMember = useOpenMember();

  function open() {
    track('video_show_user_tapped');
    openMember(user);
  }

  return (
    <Control label="Show profile" onPress={open}>
      <MemberAvatar member={user} size={40} borderGradient={colors.gradientLogo} />
    </Control>
  );
}

function OwnersReels({ reel }: OfReel) {
  const track = useTrack();
  const close = useClose();
  const { _id: userId, username, totalReels } = reel.user;
  if (!totalReels || totalReels < 2) return null;

  function open() {
    track('video_show_user_reels_tapped');
    close.andThen(() =>
      navigate('ReelsScreen', { reel, userId, username, feedType: ReelFeedType.User, index: 0 }),
    );
  }

  return (
    <Control label="Video reels" count={totalReels} onPress={open}>
      <Zooming>
        <ControlGlyph iconLib="MaterialIcons" iconName="video-collection" />
        <View style={styles.corner}>
          <MemberAvatar member={{ profilePhoto: reel.user.profilePhoto }} size={16} borderWidth={1} />
        </View>
      </Zooming>
    </Control>
  );
}

function Follow({ reel: { user } }: OfReel) {
  const { colors } = useTheme();
  const toggle = useFollow(user);
  const on = !!user.isFollowing;
  return (
    <Control label={on ? 'Unfollow' : 'Follow'} onPress={toggle}>
      <Zooming on={on}>
        <ControlGlyph
          iconLib="FontAwesome5"
          iconName="user-plus"
          size={22}
          fill={on ? colors.gradientSecondary : undefined}
        />
      </Zooming>
    </Control>
  );
}

function Like({ reel }: OfReel) {
  const { colors } = useTheme();
  const toggle = useLike(reel);
  const on = !!reel.meLiked;
  return (
    <Control label={on ? 'Unlike' : 'Like'} count={reel.totalLikes ?? 0} onPress={toggle}>
      <Zooming on={on}>
        <ControlGlyph
          iconLib="Ion"
          iconName={on ? 'heart' : 'heart-outline'}
          size={30}
          fill={on ? [colors.pink, colors.red] : undefined}
        />
      </Zooming>
    </Control>
  );
}

function Save({ reel }: OfReel) {
  const { colors } = useTheme();
  const toggle = useSave(reel);
  const on = !!reel.bookmarked;
  return (
    <Control label={on ? 'Remove bookmark' : 'Bookmark'} count={reel.bookmarkCount ?? 0} onPress={toggle}>
      <Zooming on={on}>
        <ControlGlyph
          iconLib="MaterialIcons"
          iconName="bookmark-added"
          fill={on ? colors.gradientSecondary : undefined}
        />
      </Zooming>
    </Control>
  );
}

const styles = StyleSheet.create({
  column: {
    position: 'absolute',
    right: 5,
    width: 60,
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  corner: { position: 'absolute', top: -4, left: -6 },
});

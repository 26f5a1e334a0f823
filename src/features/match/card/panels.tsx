import { StyleSheet, View } from 'react-native';
import type { MatchingMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { useVideoStatus, type VideoHandle } from '@/device/media/video/videoHandle';
import { appendTextString, getNameForUser } from '@/model/member/names';
import { Touchable } from '@/ui/controls/Touchable';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { StyledText } from '@/ui/text/StyledText';
import { StyledTextResized } from '@/ui/text/StyledTextResized';

type NameProps = { user: MatchingMember; top: number; onPress: () => void };

export function NamePanel({ user, top, onPress }: NameProps) {
  const { colors } = useTheme();
  const { country, city } = user.profile?.location ?? {};
  const place = appendTextString(country, city, ',');
  return (
    <Touchable onPress={() => onPress()} style={[styles.panel, { top }]}>
      <MemberAvatar member={user} size={40} borderWidth={4} borderGradient={colors.gradientLogo} />
      <View style={styles.lines}>
        <StyledTextResized
          text={getNameForUser(user)}
          size={18}
          weight={900}
          color="white"
          maxTotalCharacters={17}
        />
        {place !== '' && (
          <StyledText size={14} color="white" numberOfLines={1}>
            {place}
          </StyledText>
        )}
      </View>
    </Touchable>
  );
}

export function PlayPanel({ handle, top }: { handle: VideoHandle; top: number }) {
  const { t } = useLocale();
  const isPlaying = useVideoStatus(handle, 'isPlaying');
  return (
    <Touchable
      aria-label={t(isPlaying ? 'Pause' : 'Play')}
      onPress={isPlaying ? handle.pause : handle.play}
      style={[styles.panel, { top }]}
    >
      <CustomIcon
        iconLib="AntDesign"
        iconName={isPlaying ? 'pause-circle' : 'play-circle'}
        size={28}
        color="white"
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    maxWidth: '90%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 8,
    paddingHorizontal: 10,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  lines: { flexShrink: 1 },
});

import { StyleSheet, View } from 'react-native';
import type { User } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { AudioPlayer } from '@/features/media/audio/AudioPlayer';
import { hereToString } from '@/model/member/labels';
import { getShortName } from '@/model/member/names';
import { colonsToEmoji } from '@/model/text/emoji';
import { translateIfKnown } from '@/model/translate';
import { Col } from '@/ui/layout/Col';
import { StyledText } from '@/ui/text/StyledText';
import { AboutMe } from './AboutMe';
import { ChipSection } from './ChipSection';
import { GhostingWarning } from './GhostingWarning';
import { LocationSection } from './LocationSection';
import { photoPlaces } from './photoPlaces';
import { AllPhotos, FillerPhoto } from './photos';
import { Section } from './Section';
import { SpotifySection } from './SpotifySection';
import { UserTravelPlans } from './UserTravelPlans';
import { Verifications } from './Verifications';

/** All that follows the first photo. A panel with nothing to tell draws nothing. */
export function CardPanels({ user, meLanguage }: { user: User; meLanguage: string }) {
  const { profile } = user;
  const { fillers, tail } = photoPlaces(user.photos ?? [], user.profilePhoto);
  return (
    <View style={styles.panels}>
      <GhostingWarning chats={user.ghostingChats ?? 0} />
      <VoiceRecordings user={user} />
      <Mood user={user} />
      {profile?.describeYourself ? (
        <AboutMe text={profile.describeYourself} foreign={user.language !== meLanguage} />
      ) : null}
      <HereTo user={user} />
      <Verifications verifications={user.verifications ?? []} />
      <FillerPhoto photo={fillers[0]} />
      {profile && <ChipSection kind="InterestedIn" profile={profile} />}
      <LocationSection user={user} />
      <UserTravelPlans user={user} />
      <FillerPhoto photo={fillers[1]} />
      <SpotifySection user={user} />
      {profile && !user.admin && (
        <>
          <ChipSection kind="Appear" profile={profile} />
          <FillerPhoto photo={fillers[2]} />
          <ChipSection kind="PersonalInfo" profile={profile} />
          <FillerPhoto photo={fillers[3]} />
          <ChipSection kind="Personality" profile={profile} />
          <ChipSection kind="Interests" profile={profile} />
          <FillerPhoto photo={fillers[4]} />
          <ChipSection kind="Languages" profile={profile} />
          <AllPhotos photos={tail} />
        </>
      )}
    </View>
  );
}

function VoiceRecordings({ user: { voicePrompts } }: { user: User }) {
  const { t } = useLocale();
  if (voicePrompts.length === 0) return null;
  return (
    <Section title={t('Voice recordings')}>
      <Col padding={0}>
        {voicePrompts.map(({ uploadId, text, url }) => (
          <Col key={uploadId} padding={0} rowGap={6}>
            <StyledText fontStyle="italic">{`"${translateIfKnown(t, text)}"`}</StyledText>
            <AudioPlayer url={url} />
          </Col>
        ))}
      </Col>
    </Section>
  );
}

function Mood({ user }: { user: User }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  if (!user.mood) return null;
  return (
    <StyledText size={24} color={colors.gray} align="center" style={styles.mood}>
      {`${getShortName(user)} ${t('is feeling')} ${colonsToEmoji(user.mood)}`}
    </StyledText>
  );
}

function HereTo({ user }: { user: User }) {
  const { t } = useLocale();
  const { darkPurple, darkPurpleText } = useTheme().colors;
  return (
    <Section title={t('Here to')} color={darkPurpleText} backgroundColor={darkPurple}>
      <StyledText size={18} color={darkPurpleText}>
        {hereToString(user.profile?.hereTo, t)}
      </StyledText>
    </Section>
  );
}

const styles = StyleSheet.create({
  panels: { gap: 6, paddingHorizontal: 5, paddingTop: 6, paddingBottom: 80 },
  mood: { padding: 10 },
});

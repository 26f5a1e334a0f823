import { useQuery } from '@apollo/client/react';
import picture from '@assets/ai-match-video.jpg';
import { Fragment, type ReactNode } from 'react';
import { ME_PHOTOS } from '@/api/main/uploads';
import { useLocale } from '@/core/language/useLocale';
import { useProfile } from '@/core/members/useProfile';
import { AiSmallPrint } from '@/features/media/coach/AiSmallPrint';
import type { TextKey } from '@/model/translate';
import { Button } from '@/ui/controls/Button';
import { Pending } from '@/ui/feedback/Pending';
import { StatusLine } from '@/ui/feedback/StatusLine';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { StyledText } from '@/ui/text/StyledText';
import { MatchVideoPreview } from './MatchVideoPreview';
import { unmetRequirements } from './requirements';
import { useAiVideo } from './useAiVideo';

declare module '@/core/navigation/routes' {
  interface Routes {
    CreateVideoScreen: undefined;
  }
}

export function CreateVideoScreen() {
  const { t } = useLocale();
  const { address, rendering, status, handleCreateVideo, handleUseAsMatchVideo } = useAiVideo();

  return (
    <HeroScreen picture={picture} title={t('AI Match Video')}>
      <ScrollScreen>
        <Col alignItems="center" rowGap={16}>
          <StyledText role="heading" size={18} weight={900} align="center">
            {t('Let AI create a video for you!')}
          </StyledText>
          <StyledText align="center">
            {t(
              'The AI will use your existing photos and profile information to render a video for you. You need to have at least 4 photos and filled in your profile information to use this feature.',
            )}
          </StyledText>
          <Requirements>
            {!address && !rendering && (
              <Action title="Let's go! Create my video!" onPress={handleCreateVideo} />
            )}
          </Requirements>
          {address ? <MatchVideoPreview source={address} width={240} height={360} /> : null}
          <StatusLine status={rendering ? 'AI working please wait...' : status} />
          {address && !status ? (
            <>
              <Action title="Use As Match Video" onPress={handleUseAsMatchVideo} />
              <Action title="Generate New Video" onPress={handleCreateVideo} secondary />
            </>
          ) : null}
          <AiSmallPrint align="center" />
        </Col>
      </ScrollScreen>
    </HeroScreen>
  );
}

/** Shows its content to a member who has all that a video needs, and tells the others what they lack. */
function Requirements({ children }: { children: ReactNode }) {
  const { t } = useLocale();
  const { profile, ...profileQuery } = useProfile();
  const { data, error, refetch } = useQuery(ME_PHOTOS);
  if (!profile) return <Pending error={profileQuery.error} onRetry={profileQuery.refetch} />;
  if (!data) return <Pending error={error} onRetry={() => refetch()} />;

  const unmet = unmetRequirements({ photos: data.mePhotos, profile });
  if (unmet.length === 0) return children;
  return unmet.map(({ hint, button, mend }) => (
    <Fragment key={hint}>
      <StyledText weight={700} align="center">
        {t(hint)}
      </StyledText>
      <Action title={button} onPress={mend} />
    </Fragment>
  ));
}

function Action({ title, onPress, secondary }: { title: TextKey; onPress: () => void; secondary?: boolean }) {
  const { t } = useLocale();
  return <Button kind={secondary ? 'purple' : 'primary'} title={t(title)} onPress={onPress} />;
}

import { useDeferredValue } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import type { UserModalParams } from '@/core/members/useOpenMember';
import { useUser } from '@/core/members/useUser';
import { useClose } from '@/core/navigation/useClose';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { messageOf } from '@/core/toasts';
import { translateIfKnown } from '@/model/translate';
import { Col } from '@/ui/layout/Col';
import { useWidth, useWindowHeight } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';
import { useCardActions } from './actions/useCardActions';
import { useMatch } from './actions/useMatch';
import { CardHeader } from './CardHeader';
import { CardOverlays } from './CardOverlays';
import { CardScroll } from './CardScroll';
import { CardPanels } from './sections/CardPanels';
import { FirstPhoto } from './sections/photos';

type Props = UserModalParams & { isModal: boolean };

export function UserCard(props: Props) {
  const { username, photo, meId, meUsername, meLanguage, allowVotes, allowChat, isModal } = props;
  const { user, loading, error } = useUser(username);
  const match = useMatch(user);
  const actions = useCardActions(user, meUsername);
  const close = useClose();
  const width = useWidth() - 40;
  const height = useWindowHeight() - 180;
  // The panels lie below the photo: drawing them must not hold up the card's rise.
  const detailed = useDeferredValue(user, null);

  if (!user && !loading) return <LoadFailure error={error} height={height / 2} />;

  const other = user && user._id !== meId ? user : null;
  const votable = allowVotes !== false && other !== null && !other.aiCoach && !other.admin;
  const shared = { user, match, actions, votable };
  return (
    <Paper width={width} height={height} padding={0} borderRadius={15}>
      <CardScroll
        height={height}
        onDismiss={isModal ? close : undefined}
        overlays={
          <OnPicture>
            <CardHeader {...shared} other={other} allowChat={allowChat !== false} closable={isModal} />
            <CardOverlays {...shared} />
          </OnPicture>
        }
      >
        <FirstPhoto given={photo} user={user} height={height} />
        {detailed && <CardPanels user={detailed} meLanguage={meLanguage} />}
      </CardScroll>
    </Paper>
  );
}

function LoadFailure({ error, height }: { error: unknown; height: number }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <PaperModal padding={0} height={height}>
      <Col flex={1} alignItems="center" justifyContent="center">
        <DialogTitle size={22} weight={900} align="center">
          {error ? translateIfKnown(t, messageOf(error)) : t('User not found.')}
        </DialogTitle>
        <StyledText size={14} color={colors.gray} align="center" style={styles.reason}>
          {t('The user may have been deleted, deactivated or blocked.')}
        </StyledText>
      </Col>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ reason: { maxWidth: 250 } });

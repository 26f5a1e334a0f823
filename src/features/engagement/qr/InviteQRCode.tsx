import { useLocale } from '@/core/language/useLocale';
import { useMeQuery } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { settings } from '@/device/settings';
import { CopyableLink } from '@/features/engagement/invites/CopyableLink';
import { InviteHero } from '@/features/engagement/invites/InviteHero';
import { inviteLink } from '@/features/engagement/invites/inviteLink';
import { translateIfKnown } from '@/model/translate';
import { Pending } from '@/ui/feedback/Pending';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { SharedQrCode } from './SharedQrCode';

declare module '@/core/navigation/routes' {
  interface Routes {
    InviteQRCode: undefined;
  }
}

// The domain is part of what is translated.
const EXPLANATION = `This QR code is a link to the ${settings.MAIN_DOMAIN} website with your invite link. If someone registers on the website using this link and completes their profile you will earn 100 free credits! Share it to your friends!`;

export function InviteQRCode() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const { me, error, refetchMe } = useMeQuery();
  return (
    <InviteHero aboveQrCode>
      <ScrollScreen>
        {me ? (
          <Col alignItems="center" rowGap={18}>
            <SharedQrCode link={inviteLink(me._id)} size={180} username={me.username} />
            <CopyableLink memberId={me._id} />
            <Paper
              backgroundColor={colors.darkPurple}
              borderRadius={12}
              padding={15}
              rowGap={10}
              alignItems="stretch"
            >
              <StyledText weight={600} color={colors.darkPurpleText}>
                {translateIfKnown(t, EXPLANATION)}
              </StyledText>
              <StyledText weight={600} color={colors.pink}>
                {t('This QR code can also be scanned in the Talvoren app at the sign up screen.')}
              </StyledText>
            </Paper>
          </Col>
        ) : (
          <Pending error={error} onRetry={refetchMe} />
        )}
      </ScrollScreen>
    </InviteHero>
  );
}

import { StyleSheet } from 'react-native';
import EnvelopeIcon from 'react-native-heroicons/outline/EnvelopeIcon';
import QrCodeIcon from 'react-native-heroicons/outline/QrCodeIcon';
import BoltIcon from 'react-native-heroicons/solid/BoltIcon';
import { useLocale } from '@/core/language/useLocale';
import { navigate } from '@/core/navigation/routes';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { LinearGradient } from '@/device/views/LinearGradient';
import { colonsToEmoji } from '@/model/text/emoji';
import { Button } from '@/ui/controls/Button';
import { GradientIcon } from '@/ui/icons/GradientIcon';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Col } from '@/ui/layout/Col';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { InviteHero } from './InviteHero';
import { InvitePromise, InviteTitle } from './inviteParts';

declare module '@/core/navigation/routes' {
  interface Routes {
    InviteScreen: undefined;
  }
}

const requirements = [
  'For your invite code to work you must have an approved profile photo and a photo verification.',
  'The person you invite must sign up with your invite code (your username). The code can be submitted at the screen when they sign up.',
  'The person must add an approved profile photo.',
  'The person must submit a photo verification and get approved.',
  'The person must add at least 3 interests.',
  'The person must add at least 1 language.',
] as const;

export function InviteScreen() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <InviteHero>
      <ScrollScreen endSpace={100}>
        <Col rowGap={20} alignItems="stretch">
          <InviteTitle title={t('Invite Friends')} />
          <InvitePromise size={16} accent={colors.pink} />
          <WaysToInvite />
          <TenInvitesReward />
          <Requirements />
          <Paper backgroundColor={colors.darkPurple} borderRadius={12} padding={15}>
            <StyledText color={colors.darkPurpleText} align="center">
              {`${t('Every person you invite will receive 100 free credits when they sign up!')} ${colonsToEmoji('<3')}`}
            </StyledText>
          </Paper>
        </Col>
      </ScrollScreen>
    </InviteHero>
  );
}

function WaysToInvite() {
  const { t } = useLocale();
  const { colors } = useTheme();
  const look = { width: '47%', paddingLeft: 10, paddingRight: 10 } as const;
  return (
    <Row wrap="nowrap" justifyContent="space-between">
      <Button
        kind="accent"
        {...look}
        title={t('Share QR Code')}
        icon={<QrCodeIcon size={20} color={colors.white} style={styles.icon} />}
        onPress={() => navigate('InviteQRCode')}
      />
      <Button
        {...look}
        title={t('Invite Contacts')}
        icon={<EnvelopeIcon size={20} color={colors.white} style={styles.icon} />}
        gradients={[colors.red, colors.orange]}
        textColor={colors.white}
        onPress={() => navigate('InviteContacts')}
      />
    </Row>
  );
}

function TenInvitesReward() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Paper backgroundColor={colors.darkPurple} borderRadius={12} padding={15} rowGap={6}>
      <GradientIcon
        iconLib="MaterialCommunityIcons"
        iconName="crown-outline"
        size={28}
        gradients={colors.gradientGold}
      />
      <StyledText size={18} weight={600} color={colors.darkPurpleText} align="center">
        {t('+1000 free credits!')}
      </StyledText>
      <StyledText size={18} color={colors.pink} align="center">
        {t('You can claim this reward in achievements screen.')}
      </StyledText>
    </Paper>
  );
}

function Requirements() {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <LinearGradient colors={[colors.purple, colors.pink]} style={styles.requirements}>
      <OnPicture>
        <StyledText role="heading" size={20} weight={900} color={colors.white}>
          {t('Requirements to count as an invitation')}
        </StyledText>
        {requirements.map((text) => (
          <ReqItem key={text} text={t(text)} />
        ))}
      </OnPicture>
    </LinearGradient>
  );
}

function ReqItem({ text }: { text: string }) {
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap" colGap={8} alignItems="flex-start">
      <ReadableIcon Icon={BoltIcon} size={20} color={colors.orange} />
      <StyledText weight={600} color={colors.white} style={styles.requirement}>
        {text}
      </StyledText>
    </Row>
  );
}

const styles = StyleSheet.create({
  icon: { flexShrink: 0 },
  requirements: { padding: 10, borderRadius: 12, gap: 12 },
  requirement: { flex: 1 },
});

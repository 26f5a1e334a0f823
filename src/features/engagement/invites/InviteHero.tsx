import picture from '@assets/invite-header.jpg';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTheme } from '@/core/theme/useTheme';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { StyledText } from '@/ui/text/StyledText';

type Props = {
  /** Above the QR code, cross and logo change sides and nothing is counted. */
  aboveQrCode?: boolean;
  children: ReactNode;
};

/** A screen under the member's invite code. */
export function InviteHero({ aboveQrCode = false, children }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const me = useMe();

  const code = (
    <View style={styles.code}>
      <StyledText role="heading" size={24} weight={900} color={colors.white} shadow="black" align="center">
        {t('Your Invite Code')}
      </StyledText>
      <View style={styles.box}>
        <StyledText size={32} weight={900} color={colors.white} align="center">
          {me?.username}
        </StyledText>
      </View>
      {!aboveQrCode && (
        <StyledText weight={600} color={colors.white} shadow="black" style={styles.count}>
          {`${t('Approved invites')}: ${me?.invitedMemberCount ?? 0}`}
        </StyledText>
      )}
    </View>
  );
  return (
    <HeroScreen
      picture={picture}
      shaded={false}
      mirrored={aboveQrCode}
      caption={code}
      titleBottom={aboveQrCode ? 30 : 10}
    >
      {children}
    </HeroScreen>
  );
}

const styles = StyleSheet.create({
  code: { alignSelf: 'stretch', alignItems: 'center', gap: 6 },
  box: {
    minWidth: 120,
    minHeight: 50,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  count: { alignSelf: 'flex-start', marginTop: 4, marginLeft: 10 },
});

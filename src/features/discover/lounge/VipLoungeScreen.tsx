import header from '@assets/vip-header.jpg';
import { StyleSheet, View } from 'react-native';
import { useMeSettings } from '@/core/members/useMeSettings';
import { useTheme } from '@/core/theme/useTheme';
import { CardGrid, type CardPair } from '@/features/discover/cards/CardGrid';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';
import { Crown } from './Crown';
import { NewMemberSwitch } from './NewMemberSwitch';

declare module '@/core/navigation/routes' {
  interface Routes {
    VipLoungeScreen: undefined;
  }
}

const pairs: CardPair[] = [
  ['unlimited_voting_vip', 'verified_profiles'],
  ['new_members', 'recent_active'],
  ['voted_no', 'travelers'],
  ['private_videos', 'private_photos'],
];

export function VipLoungeScreen() {
  const { data, error, refetch } = useMeSettings();
  const head = (
    <View style={styles.head}>
      {error && !data ? <ErrorAlert error={error} onRetry={refetch} /> : <NewMemberSwitch />}
    </View>
  );
  return (
    <HeroScreen picture={header} shaded={false} caption={<Title />}>
      <View style={styles.sheet}>
        <CardGrid pairs={pairs} header={head} />
      </View>
    </HeroScreen>
  );
}

function Title() {
  const { colors } = useTheme();
  return (
    <Row wrap="nowrap">
      <Crown size={100} />
      <StyledText role="heading" size={38} weight={900} color={colors.white}>
        VIP
      </StyledText>
    </Row>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1, width: '100%', paddingTop: 10 },
  head: { gap: 10, paddingHorizontal: 10, paddingBottom: 10 },
});

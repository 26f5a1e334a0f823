import { useQuery } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { CLEAR_ALL_NO_VOTES, MATCHING } from '@/api/main/matching';
import { ME_FILTER } from '@/api/main/me';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { useMe } from '@/core/members/useMe';
import { useTrack } from '@/core/members/useTrack';
import { openModal } from '@/core/navigation/dialogs';
import { activeFilters } from '@/model/member/activeFilters';
import { SearchingAnimation } from '@/ui/animation/SearchingAnimation';
import { Button } from '@/ui/controls/Button';
import { useRefresh } from '@/ui/controls/useRefresh';
import { FilterAlert } from '@/ui/feedback/FilterAlert';
import { Col } from '@/ui/layout/Col';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { StyledText } from '@/ui/text/StyledText';
import { BareScreen } from './deckStates';

export function NoPeople({ onRefresh }: { onRefresh: () => Promise<unknown> }) {
  const { t } = useLocale();
  const me = useMe();
  const track = useTrack();
  const filters = activeFilters(useQuery(ME_FILTER).data?.meFilter);
  const refreshControl = useRefresh(onRefresh);
  const [clearNoVotes] = useAction(CLEAR_ALL_NO_VOTES, {
    success: "All your 'no' votes have been reset.",
    refetch: [MATCHING],
    onSuccess: () => track('clear_all_no_votes'),
  });

  return (
    <BareScreen>
      {me && (
        <ScrollScreen refreshControl={refreshControl}>
          <Col alignItems="center" paddingTop={40} paddingBottom={20}>
            <SearchingAnimation size={100} />
            <StyledText size={18} weight={900} align="center" style={styles.headline}>
              {t('No more people to match found right now.')}
            </StyledText>
            <StyledText size={18} weight={900} align="center">
              {t('Try again soon!')}
            </StyledText>
          </Col>
          {filters > 0 && <FilterAlert withButton activeFilters={filters} />}
          <WayToMore
            text={t("Clear all your 'no' votes, and you can be matched with everyone again.")}
            action={t("Clear All 'No' Votes Now")}
            onPress={() => clearNoVotes({})}
          />
          <WayToMore
            text={t('Change location to find new people to match with.')}
            action={t('Change location')}
            onPress={() => openModal('LocationModal')}
          />
        </ScrollScreen>
      )}
    </BareScreen>
  );
}

function WayToMore({ text, action, onPress }: { text: string; action: string; onPress: () => void }) {
  return (
    <Paper padding={16} rowGap={12}>
      <StyledText align="center">{text}</StyledText>
      <Button kind="primary" title={action} onPress={onPress} />
    </Paper>
  );
}

const styles = StyleSheet.create({ headline: { width: 240 } });

import { useApolloClient } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import { SlideInRight } from 'react-native-reanimated';
import { ME } from '@/api/main/me';
import { refetchLive } from '@/core/client/refetch';
import { useLocale } from '@/core/language/useLocale';
import { useTheme } from '@/core/theme/useTheme';
import { countOf } from '@/model/counts';
import { DAY } from '@/model/dates';
import type { Maybe } from '@/model/maybe';
import { StyledText } from '@/ui/text/StyledText';
import { Counter } from '@/ui/widgets/Counter';
import { NightBox } from './NightBox';

export function QuotaBox({ snapsLeft, lastRefill }: { snapsLeft: number; lastRefill: Maybe<string> }) {
  const { t } = useLocale();
  const client = useApolloClient();
  const { colors } = useTheme();
  return (
    <NightBox entering={SlideInRight.delay(900)} style={styles.box}>
      <StyledText size={18} weight={900} color={colors.white}>
        {countOf(snapsLeft, 'Snaps!', t)}
      </StyledText>
      {snapsLeft < 1 && lastRefill ? (
        <>
          <StyledText size={14} color={colors.white} align="center">
            {t('Time until refill')}
          </StyledText>
          <Counter
            key={lastRefill}
            expiresDate={Date.parse(lastRefill) + DAY}
            textSize={14}
            color={colors.white}
            onEnded={() => refetchLive(client, [ME])}
          />
        </>
      ) : null}
    </NightBox>
  );
}

const styles = StyleSheet.create({
  box: {
    position: 'absolute',
    top: 50,
    right: 0,
    maxWidth: 150,
    gap: 2,
    padding: 10,
    borderTopLeftRadius: 12,
    borderBottomLeftRadius: 12,
  },
});

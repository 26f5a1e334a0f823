import { useQuery } from '@apollo/client/react';
import { ScrollView, StyleSheet } from 'react-native';
import { ANALYZE_ZODIAC } from '@/api/ai';
import type { Zodiac } from '@/api/enums';
import { useLocale } from '@/core/language/useLocale';
import { Pending } from '@/ui/feedback/Pending';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { DialogTitle } from '@/ui/text/DialogTitle';
import { StyledText } from '@/ui/text/StyledText';

type Props = { zodiac: Zodiac };

declare module '@/core/navigation/dialogs' {
  interface Dialogs {
    AnalyzeZodiacModal: Props;
  }
}

export function AnalyzeZodiacModal({ zodiac }: Props) {
  const { t } = useLocale();
  const { data, loading, error, refetch } = useQuery(ANALYZE_ZODIAC, {
    variables: { zodiac },
    fetchPolicy: 'no-cache',
  });
  return (
    <PaperModal>
      <DialogTitle size={20} weight={600}>
        {t('AI zodiac hints')}
      </DialogTitle>
      <ScrollView style={styles.hints}>
        {loading && (
          <StyledText size={20} weight={900} align="center">
            {t('AI working...')}
          </StyledText>
        )}
        {data ? (
          <StyledText>{data.analyzeZodiac}</StyledText>
        ) : (
          <Pending error={error} onRetry={() => refetch()} />
        )}
      </ScrollView>
    </PaperModal>
  );
}

const styles = StyleSheet.create({ hints: { alignSelf: 'stretch', marginTop: 12 } });

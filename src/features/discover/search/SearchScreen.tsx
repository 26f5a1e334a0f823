import { useState } from 'react';
import { StyleSheet } from 'react-native';
import PaperAirplaneIcon from 'react-native-heroicons/solid/PaperAirplaneIcon';
import type { UserCardFragment } from '@/api/types';
import { useAdNetworkInterstitial } from '@/core/ads/interstitials/useAdNetworkInterstitial';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTrack } from '@/core/members/useTrack';
import { useTheme } from '@/core/theme/useTheme';
import { PeopleGrid } from '@/features/discover/people/PeopleGrid';
import { StyledTextInput } from '@/ui/controls/StyledTextInput';
import { Touchable } from '@/ui/controls/Touchable';
import { Spinner } from '@/ui/feedback/Spinner';
import { useHeader } from '@/ui/headers/useHeader';
import { ReadableIcon } from '@/ui/icons/ReadableIcon';
import { Row } from '@/ui/layout/Row';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { useWidth } from '@/ui/layout/windowSize';
import { Paper } from '@/ui/surfaces/Paper';
import { useSearch } from './useSearch';

type Props = { query?: string };

declare module '@/core/navigation/routes' {
  interface Routes {
    SearchScreen: Props | undefined;
  }
}

const AD_SHARE = 0.3;

export function SearchScreen({ query = '' }: Props) {
  const track = useTrack();
  const openMember = useOpenMember();
  const { withInterstitial } = useAdNetworkInterstitial();
  const { search, searching, list } = useSearch();
  useHeader({ right: searching && <Spinner size="small" /> });

  function open(user: UserCardFragment) {
    track('list_people_user_pressed');
    openMember(user);
    withInterstitial(AD_SHARE);
  }

  return (
    <ScreenWrapper padding={0} paddingTop={0} paddingBottom={0} rowGap={15}>
      <SearchField initialText={query} onSearch={search} />
      <PeopleGrid {...list} layout="inset" gap={15} endSpace={100} onPress={open} />
    </ScreenWrapper>
  );
}

function SearchField({ initialText, onSearch }: { initialText: string; onSearch: (text: string) => void }) {
  const { t } = useLocale();
  const { colors, paperBg } = useTheme();
  const [text, setText] = useState(initialText);
  const send = () => onSearch(text);
  return (
    <Paper borderRadius={0}>
      <Row width={useWidth() - 60} wrap="nowrap" colGap={10}>
        <StyledTextInput
          mode="flat"
          label={t('Search People')}
          aria-label={t('Search People')}
          value={text}
          onChangeText={setText}
          onSubmitEditing={send}
          onBlur={send}
          returnKeyType="search"
          returnKeyLabel={t('Search')}
          enablesReturnKeyAutomatically
          disableFullscreenUI
          backgroundColor={paperBg}
          style={styles.field}
        />
        <Touchable aria-label={t('Search')} hitSlop={10} onPress={send}>
          <ReadableIcon Icon={PaperAirplaneIcon} size={24} color={text ? colors.blue : colors.gray} />
        </Touchable>
      </Row>
    </Paper>
  );
}

const styles = StyleSheet.create({ field: { flex: 1 } });

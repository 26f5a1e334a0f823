import { useApolloClient, useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { ME_FILTER, UPDATE_FILTER } from '@/api/main/me';
import type { PeopleFilter, PeopleFilterInput } from '@/api/types';
import { useAction } from '@/core/client/useAction';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { useMeSettings } from '@/core/members/useMeSettings';
import { useTrack } from '@/core/members/useTrack';
import { useClose } from '@/core/navigation/useClose';
import { stampFilter } from '@/core/stores/useFilter';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { Pending } from '@/ui/feedback/Pending';
import { HeaderTextButton } from '@/ui/headers/HeaderTextButton';
import { useHeader } from '@/ui/headers/useHeader';
import { Row } from '@/ui/layout/Row';
import { OPEN_FILTER, toInput } from './filterFields';
import { FilterForm } from './FilterForm';

declare module '@/core/navigation/routes' {
  interface Routes {
    FilterScreen: undefined;
  }
}

export function FilterScreen() {
  const { data, error, refetch } = useQuery(ME_FILTER, { fetchPolicy: 'network-only' });
  useLoggedFailure('me filter error', error);
  useMeSettings();
  // Until the stored filter is known there is nothing to save: the defaults would replace it.
  return data ? <FilterEditor stored={data.meFilter} /> : <Pending error={error} onRetry={() => refetch()} />;
}

function FilterEditor({ stored }: { stored: PeopleFilter }) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const [filter, setFilter] = useState(() => toInput(stored));
  const [save, saving] = useSave(filter);

  useHeader({
    right: (
      <Row wrap="nowrap" colGap={0}>
        <HeaderTextButton title={t('Clear')} color={colors.blue} onPress={() => setFilter(OPEN_FILTER)} />
        <HeaderTextButton title={t('Save')} color={colors.darkPurpleText} loading={saving} onPress={save} />
      </Row>
    ),
  });

  return <FilterForm filter={filter} onChange={(change) => setFilter((held) => ({ ...held, ...change }))} />;
}

function useSave(input: PeopleFilterInput) {
  const { cache } = useApolloClient();
  const track = useTrack();
  const close = useClose();
  const [saved, setSaved] = useState(false);
  const [updateFilter, sending] = useAction(UPDATE_FILTER, {
    onSuccess() {
      setSaved(true);
      cache.updateQuery({ query: ME_FILTER }, (data) => data && { meFilter: { ...data.meFilter, ...input } });
      close();
      showToast('Filter updated!', 'success');
      track('people_filter_updated');
      stampFilter();
    },
  });
  return [() => updateFilter({ input }), sending || saved] as const;
}

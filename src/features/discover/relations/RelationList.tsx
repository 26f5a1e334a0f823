import type { DocumentNode, OperationVariables, TypedDocumentNode } from '@apollo/client';
import { useApolloClient, useQuery } from '@apollo/client/react';
import { StyleSheet } from 'react-native';
import UserIcon from 'react-native-heroicons/outline/UserIcon';
import type { UserCardFragment } from '@/api/types';
import { runAction } from '@/core/client/useAction';
import { useLoggedFailure } from '@/core/client/useLoggedFailure';
import { useLocale } from '@/core/language/useLocale';
import { useOpenMember } from '@/core/members/useOpenMember';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { useOneAtATime } from '@/core/useOneAtATime';
import { PeopleGrid } from '@/features/discover/people/PeopleGrid';
import type { TextKey } from '@/model/translate';
import { openOptions } from '@/ui/dialogs/openOptions';
import { StyledText } from '@/ui/text/StyledText';
import type { RelationAction } from './relationActions';

const ICON_SIZE = 20;

type Props<Data, Variables> = {
  query: TypedDocumentNode<Data, Variables>;
  entriesOf: (data: Data) => { user: UserCardFragment }[];
  emptyText: TextKey;
  logAs: string;
  /** With them a tap offers options; without, it opens the member. */
  actions?: RelationAction[];
  hideDistance?: boolean;
  fetchPolicy?: 'network-only' | 'no-cache';
};

/** A screen of the members to whom the own one stands in some relation, all in one answer. */
export function RelationList<Data, Variables>(props: Props<Data, Variables>) {
  const { entriesOf, emptyText, logAs, actions, hideDistance, fetchPolicy = 'network-only' } = props;
  const query: DocumentNode = props.query;
  const { t } = useLocale();
  const { colors } = useTheme();
  const { data, loading, error, refetch } = useQuery<Data, OperationVariables>(query, { fetchPolicy });
  const press = usePress(query, actions);
  useLoggedFailure(logAs, error);

  return (
    <PeopleGrid
      plain
      hideDistance={hideDistance}
      items={data ? entriesOf(data).map(({ user }) => user) : []}
      loading={loading}
      error={error}
      reload={() => refetch()}
      silentPull
      onPress={press}
      endSpace={30}
      empty={
        <StyledText color={colors.gray} align="center" style={styles.empty}>
          {t(emptyText)}
        </StyledText>
      }
    />
  );
}

function usePress(list: DocumentNode, actions: RelationAction[] | undefined) {
  const client = useApolloClient();
  const openMember = useOpenMember();
  const [attempt] = useOneAtATime();

  function run({ mutation, variable, success, failure, logAs }: RelationAction, id: string) {
    const onError = () => showToast(failure, 'error');
    const options = { success, logAs, onError, refetch: [list], awaitRefetch: true };
    return attempt(() => runAction(client, mutation, { [variable]: id }, options), id);
  }

  return (user: UserCardFragment) => {
    if (!actions) return openMember(user);
    const view = () => openMember(user);
    openOptions(
      'Options',
      [
        { text: 'View profile', Icon: UserIcon, color: 'green', onPress: view, opensDialog: true },
        ...actions.map((action) => ({ ...action, onPress: () => run(action, user._id) })),
      ],
      ICON_SIZE,
    );
  };
}

const styles = StyleSheet.create({ empty: { padding: 20 } });

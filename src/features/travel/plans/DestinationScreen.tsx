import { useApolloClient } from '@apollo/client/react';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import ChevronRightIcon from 'react-native-heroicons/outline/ChevronRightIcon';
import UserGroupIcon from 'react-native-heroicons/solid/UserGroupIcon';
import { MY_DESTINATIONS, REMOVE_DESTINATION } from '@/api/main/travel';
import type { Destination } from '@/api/types';
import { refetchLive } from '@/core/client/refetch';
import { useAction } from '@/core/client/useAction';
import { useLocale } from '@/core/language/useLocale';
import { closeAllModals, openModal } from '@/core/navigation/dialogs';
import { navigate } from '@/core/navigation/routes';
import { useClose } from '@/core/navigation/useClose';
import { useTheme } from '@/core/theme/useTheme';
import { hapticImpactLight } from '@/device/system/haptics';
import { formatDays } from '@/model/dates';
import { placeText } from '@/model/member/place';
import { colonsToEmoji } from '@/model/text/emoji';
import { Spinner } from '@/ui/feedback/Spinner';
import { useHeader } from '@/ui/headers/useHeader';
import { HeaderIcon } from '@/ui/icons/HeaderIcon';
import { HeaderIconType } from '@/ui/icons/HeaderIconType';
import { Row } from '@/ui/layout/Row';
import { ScrollScreen } from '@/ui/layout/ScrollScreen';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperTouch } from '@/ui/surfaces/PaperTouch';
import { StyledText } from '@/ui/text/StyledText';
import { AlertLine } from './alerts';
import { AudienceText } from './AudienceText';
import { DestinationMapPreview } from './DestinationMapPreview';

type Props = { destination: Destination };

declare module '@/core/navigation/routes' {
  interface Routes {
    DestinationScreen: Props;
  }
}

const EDITOR_DELAY = 500;

export function DestinationScreen({ destination }: Props) {
  const { t } = useLocale();
  const { colors } = useTheme();
  const close = useClose();
  const [askToRemove, removing] = useRemoval(destination);

  // The timer has to outlive this screen.
  const edit = () =>
    close.andThen(() => setTimeout(() => navigate('EditDestinationScreen', { destination }), EDITOR_DELAY));

  useHeader({
    right: removing ? (
      <Spinner size="small" color={colors.purple} />
    ) : (
      <Row colGap={10} wrap="nowrap">
        <HeaderIcon type={HeaderIconType.Edit} onPress={edit} />
        <HeaderIcon type={HeaderIconType.Trash} onPress={askToRemove} />
      </Row>
    ),
  });

  return (
    <ScrollScreen>
      <DestinationMapPreview place={destination.location} />
      <Summary destination={destination} />
      <MembersLink
        title={t('Local members')}
        color={colors.purple}
        onPress={() => navigate('LocalMembersScreen', { destination })}
      />
      <MembersLink
        title={t('Members visiting destination or nearby locations during same dates')}
        color={colors.pink}
        onPress={() => navigate('VisitingMembersScreen', { destination })}
      />
    </ScrollScreen>
  );
}

function useRemoval({ _id }: Destination) {
  const { t } = useLocale();
  const client = useApolloClient();
  const navigation = useNavigation();
  const close = useClose();
  const [remove, removing] = useAction(REMOVE_DESTINATION, {
    success: 'Destination deleted successfully.',
    async onSuccess() {
      // It leaves the list also if the refetch fails.
      client.cache.evict({ id: client.cache.identify({ __typename: 'Destination', _id }) });
      await refetchLive(client, [MY_DESTINATIONS]);
      if (navigation.isFocused()) closeAllModals();
      close();
    },
  });

  const ask = () =>
    openModal('ConfirmModal', {
      title: t('Delete destination'),
      message: t('Are you sure you want to delete this destination?'),
      onConfirm: () => remove({ destinationId: _id }),
    });
  return [ask, removing] as const;
}

function Summary({ destination }: Props) {
  const { colors } = useTheme();
  return (
    <Paper rowGap={10} padding={15} borderRadius={12}>
      <StyledText size={18} weight={600} align="center">
        {placeText(destination.location)}
      </StyledText>
      <Row colGap={10} rowGap={2} justifyContent="center">
        <StyledText>{formatDays(destination)}</StyledText>
        <AudienceText destination={destination} />
      </Row>
      {destination.description ? (
        <StyledText fontStyle="italic" color={colors.gray} align="center" style={styles.notes}>
          {`"${colonsToEmoji(destination.description)}"`}
        </StyledText>
      ) : null}
      <AlertLine destination={destination} by="email" />
      <AlertLine destination={destination} by="push" />
    </Paper>
  );
}

function MembersLink({ title, color, onPress }: { title: string; color: string; onPress: () => void }) {
  function press() {
    hapticImpactLight();
    onPress();
  }

  return (
    <PaperTouch activeOpacity={0.9} padding={15} onPress={press}>
      <Row width="100%" wrap="nowrap" colGap={10}>
        <UserGroupIcon size={30} color={color} />
        <StyledText weight={600} style={styles.title}>
          {title}
        </StyledText>
        <ChevronRightIcon size={20} color={color} />
      </Row>
    </PaperTouch>
  );
}

const styles = StyleSheet.create({ notes: { maxWidth: '100%' }, title: { flex: 1 } });

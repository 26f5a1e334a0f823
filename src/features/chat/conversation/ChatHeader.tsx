import { StyleSheet, View } from 'react-native';
import type { ChatMember } from '@/api/types';
import { useLocale } from '@/core/language/useLocale';
import { useClose } from '@/core/navigation/useClose';
import { useMinute } from '@/core/timers';
import { hapticImpactLight } from '@/device/system/haptics';
import { PartnerAvatar } from '@/features/chat/bubbles/PartnerAvatar';
import { getUsernameAndName } from '@/model/member/names';
import { activeAgoText } from '@/model/member/presence';
import { Spinner } from '@/ui/feedback/Spinner';
import { DismissButton } from '@/ui/headers/DismissButton';
import { Row } from '@/ui/layout/Row';
import { StyledText } from '@/ui/text/StyledText';

type Props = { partner: ChatMember | undefined; loading: boolean };

/** The left part of the chat's header: the way out, and who is on the other side. */
export function ChatHeader({ partner, loading }: Props) {
  // What it says of the partner also depends on the time.
  'use no memo';
  useMinute();
  const { t } = useLocale();
  const close = useClose();

  function dismiss() {
    hapticImpactLight();
    close();
  }

  return (
    <Row width="100%" wrap="nowrap" colGap={0}>
      <DismissButton onPress={dismiss} />
      {loading && <Spinner size="small" />}
      {partner && (
        <>
          <PartnerAvatar user={partner} size={30} />
          <View style={styles.names}>
            <StyledText role="heading" size={15} weight={600} numberOfLines={1}>
              {getUsernameAndName(partner)}
            </StyledText>
            {partner.showOnlineStatus && partner.lastActive ? (
              <StyledText size={13} numberOfLines={1}>
                {activeAgoText(partner.lastActive, t)}
              </StyledText>
            ) : null}
          </View>
        </>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ names: { flex: 1, paddingHorizontal: 8 } });

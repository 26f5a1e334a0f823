import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLocale } from '@/core/language/useLocale';
import { verbPhrase } from '@/core/language/verbPhrase';
import { useMeQuery } from '@/core/members/useMe';
import { OnPicture } from '@/core/theme/Ground';
import { useTheme } from '@/core/theme/useTheme';
import { useOneAtATime } from '@/core/useOneAtATime';
import type { Contact } from '@/device/sharing/contacts.types';
import { Button } from '@/ui/controls/Button';
import { Touchable } from '@/ui/controls/Touchable';
import { Pending } from '@/ui/feedback/Pending';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/lists/List';
import { StyledText } from '@/ui/text/StyledText';
import { type Channel, channels, invite, listedUnder } from './channels';
import { ContactCard, SelectLine } from './contactParts';
import { InviteHero } from './InviteHero';
import { useContacts } from './useContacts';

declare module '@/core/navigation/routes' {
  interface Routes {
    InviteContacts: undefined;
  }
}

/** In the order of choosing. */
type Choice = ReadonlySet<Contact>;

const NOBODY: Choice = new Set();

function toggled(choice: Choice, contact: Contact) {
  const next = new Set(choice);
  if (!next.delete(contact)) next.add(contact);
  return next;
}

export function InviteContacts() {
  const { me, error, refetchMe } = useMeQuery();
  return (
    <InviteHero>
      {me ? <ContactChooser username={me.username} /> : <Pending error={error} onRetry={refetchMe} />}
    </InviteHero>
  );
}

function ContactChooser({ username }: { username: string }) {
  const { contacts, loading, error, retry } = useContacts();
  const [channel, setChannel] = useState(channels.email);
  const listed = listedUnder(channel, contacts);
  const [choice, setChoice] = useState(NOBODY);
  const [attempt] = useOneAtATime();

  function switchTo(next: Channel) {
    setChannel(next);
    setChoice(NOBODY);
  }

  return (
    <>
      <ChannelBar
        current={channel}
        chosenCount={choice.size}
        onSwitch={switchTo}
        onInvite={() => attempt(() => invite(channel, [...choice], username))}
      />
      <List
        key={channel.label}
        {...{ loading, error, retry }}
        items={listed}
        keyOf={({ id = '' }) => id}
        renderItem={(contact) => (
          <ContactCard
            name={contact.name}
            address={channel.addressOf(contact)}
            chosen={choice.has(contact)}
            onPress={() => setChoice((held) => toggled(held, contact))}
          />
        )}
        header={<SelectLine onAll={() => setChoice(new Set(listed))} onNone={() => setChoice(NOBODY)} />}
        gap={15}
        padding={10}
        endSpace={100}
      />
    </>
  );
}

type BarProps = {
  current: Channel;
  chosenCount: number;
  onSwitch: (next: Channel) => void;
  onInvite: () => void;
};

function ChannelBar({ current, chosenCount, onSwitch, onInvite }: BarProps) {
  const { t } = useLocale();
  const { colors } = useTheme();
  return (
    <Row
      wrap="nowrap"
      justifyContent="space-between"
      height={80}
      backgroundColor={colors.purple}
      style={styles.bar}
    >
      <OnPicture>
        <Row wrap="nowrap" colGap={20} role="radiogroup">
          {Object.values(channels).map((channel) => (
            <Touchable
              key={channel.label}
              role="radio"
              aria-checked={channel === current}
              style={styles.tab}
              onPress={() => onSwitch(channel)}
            >
              <StyledText size={18} weight={channel === current ? 900 : 400} color={colors.white}>
                {t(channel.label)}
              </StyledText>
            </Touchable>
          ))}
        </Row>
      </OnPicture>
      {chosenCount > 0 && (
        <Button kind="warm" height={36} onPress={onInvite}>
          <StyledText size={14} weight={900} color={colors.white}>
            {verbPhrase(t, 'Invite', String(chosenCount))}
          </StyledText>
        </Button>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 20 }, tab: { paddingVertical: 12 } });

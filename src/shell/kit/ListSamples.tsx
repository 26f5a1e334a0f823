/*
 * Shows one paged grid of members in two settings, a full screen and a dialog. Each setting passes
 * its own press handler: the screen navigates to a cover and the dialog opens another dialog above
 * itself. The grid runs the query and spreads its result into the list, while the strip in its
 * header draws the same items without a query of its own.
 */
import header from '@assets/myphotos-header.jpg';
import { StyleSheet } from 'react-native';
import { NEARBY_PEOPLE } from '@/api/main/people';
import type { UserCardFragment } from '@/api/types';
import { usePagedList } from '@/core/client/usePagedList';
import { openModal } from '@/core/navigation/dialogs';
import { goBack, navigationRef } from '@/core/navigation/routes';
import { useTheme } from '@/core/theme/useTheme';
import { Picture } from '@/device/pictures/Picture';
import { Touchable } from '@/ui/controls/Touchable';
import { Col } from '@/ui/layout/Col';
import { HeroScreen } from '@/ui/layout/HeroScreen';
import { Row } from '@/ui/layout/Row';
import { List } from '@/ui/lists/List';
import { MemberAvatar } from '@/ui/pictures/MemberAvatar';
import { PaperModal } from '@/ui/surfaces/PaperModal';
import { StyledText } from '@/ui/text/StyledText';
import { Choice, Section } from './Section';

/**
 * Both names must be registered elsewhere: the screen in KitPage's navigator, the dialog in
 * kitDialogs.
 */
export function ListSamples() {
  return (
    <Section title="Lists (signed in)">
      <Row rowGap={5}>
        <Choice title="Paged grid" onPress={() => navigationRef.navigate('MemberGrid')} />
        <Choice title="Grid in a dialog" onPress={() => openModal('MemberGridDialog')} />
      </Row>
    </Section>
  );
}

/**
 * The cover goes on top of the stack and this screen stays mounted beneath, so going back finds
 * the grid with its loaded members.
 */
export function MemberGridScreen() {
  return (
    <HeroScreen picture={header} title="Members" height={160} titleBottom={20}>
      <MemberGrid onPress={() => navigationRef.navigate('Cover')} />
    </HeroScreen>
  );
}

export function CoverScreen() {
  return (
    <HeroScreen picture={header} title="A cover">
      <Col padding={20}>
        <Choice title="Back to the grid" onPress={goBack} />
      </Col>
    </HeroScreen>
  );
}

/**
 * Here a press must not navigate, as the grid is itself a dialog; it opens the member sample to
 * make a stack of two.
 */
export function MemberGridDialog() {
  return (
    <PaperModal height={480} padding={5}>
      <MemberGrid onPress={() => openModal('MemberSample')} />
    </PaperModal>
  );
}

/**
 * Shared by grid and strip, so that a member has the same key in both.
 */
const idOf = ({ _id }: UserCardFragment) => _id;

/**
 * A page of 45 fills 15 whole rows of three columns, so a full page leaves no gap in its last row.
 */
function MemberGrid({ onPress }: { onPress: () => void }) {
  const people = usePagedList(NEARBY_PEOPLE, {}, { limit: 45 });
  return (
    <List
      {...people}
      testID="member-grid"
      keyOf={idOf}
      renderItem={(member) => <MemberCard member={member} onPress={onPress} />}
      columns={3}
      gap={2}
      header={<MemberStrip members={people.items} />}
      empty={<Notice text="No members found right now." />}
      ending={<Notice text="No more people to show" />}
    />
  );
}

/**
 * Gets the items alone, not the paging props, so scrolling sideways asks for no further page.
 */
function MemberStrip({ members }: { members: UserCardFragment[] }) {
  return (
    <List
      horizontal
      items={members}
      keyOf={idOf}
      renderItem={(member) => <MemberAvatar member={member} size={50} />}
      gap={8}
      padding={14}
    />
  );
}

/**
 * The photo comes first and fills the card, so the name is drawn over it. Without a thumbnail the
 * theme's paper colour remains as the background.
 */
function MemberCard({ member, onPress }: { member: UserCardFragment; onPress: () => void }) {
  const { colors, paperBg } = useTheme();
  const photo = member.profilePhoto;
  return (
    <Touchable testID="member-card" onPress={onPress} style={[styles.card, { backgroundColor: paperBg }]}>
      {photo?.thumbnailUrl && (
        <Picture
          source={{ uri: photo.thumbnailUrl }}
          blurhash={photo.blurhash}
          style={StyleSheet.absoluteFill}
        />
      )}
      <StyledText size={13} weight={600} color={colors.white} shadow="black" numberOfLines={1}>
        {member.username}
      </StyledText>
    </Touchable>
  );
}

function Notice({ text }: { text: string }) {
  return (
    <Col padding={30} alignItems="center">
      <StyledText>{text}</StyledText>
    </Col>
  );
}

/**
 * The ratio derives the height from the column's width: 120 wide gives 160 high. The hidden
 * overflow clips the photo to the rounded corners, and flex-end keeps the name at the bottom.
 */
const styles = StyleSheet.create({
  card: { aspectRatio: 3 / 4, justifyContent: 'flex-end', padding: 6, borderRadius: 4, overflow: 'hidden' },
});

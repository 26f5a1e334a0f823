/*
 * Draws three sections of samples for texts, cards and messages. Colours come from the theme, so a
 * change of theme shows up here at once. The things to press share one handler that only raises a
 * toast, and the sole state is the moment from which the counters' expiry times are reckoned.
 */
import { useState } from 'react';
import { FadeInLeft } from 'react-native-reanimated';
import { useTheme } from '@/core/theme/useTheme';
import { showToast } from '@/core/toasts';
import { DAY, HOUR, MINUTE } from '@/model/dates';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Spinner } from '@/ui/feedback/Spinner';
import { StyledAlert } from '@/ui/feedback/StyledAlert';
import { CustomIcon } from '@/ui/icons/CustomIcon';
import { Backdrop } from '@/ui/layout/Backdrop';
import { CardFeed } from '@/ui/layout/CardFeed';
import { Row } from '@/ui/layout/Row';
import { ScreenWrapper } from '@/ui/layout/ScreenWrapper';
import { Paper } from '@/ui/surfaces/Paper';
import { PaperTouch, ReanimatedPaperTouch } from '@/ui/surfaces/PaperTouch';
import { PaperTouchItem } from '@/ui/surfaces/PaperTouchItem';
import { Label } from '@/ui/text/Label';
import { StyledLink } from '@/ui/text/StyledLink';
import { StyledText } from '@/ui/text/StyledText';
import { StyledTextResized } from '@/ui/text/StyledTextResized';
import { Counter } from '@/ui/widgets/Counter';
import { Section } from './Section';

/**
 * Kept outside the components because it depends on nothing in them, and so stays the same
 * function through every drawing.
 */
const onPress = () => showToast<string>('Pressed');

export function SurfaceSamples() {
  return (
    <>
      <Texts />
      <Cards />
      <Feedback />
    </>
  );
}

/**
 * The resized words test the limit of 10 from three sides: "Spotlights" has exactly 10 characters,
 * "Achievement" 11 and "Notifications" 13.
 */
function Texts() {
  const { colors } = useTheme();
  // Date.now is passed uncalled, so React calls it once for the first drawing. Reading the clock
  // on every drawing would push the expiry times ahead each time, and the counters would never run
  // down.
  const [now] = useState(Date.now);
  return (
    <Section title="Texts">
      <Label>The caption of a field</Label>
      <Row colGap={12}>
        <StyledText>Plain</StyledText>
        <StyledText weight={600}>Strong</StyledText>
        <StyledText weight={900} color={colors.orange} shadow="black">
          Shadowed
        </StyledText>
        <StyledText fontStyle="italic">
          With a <StyledLink>link</StyledLink>
        </StyledText>
      </Row>
      <Row colGap={12}>
        {['Spotlights', 'Achievement', 'Notifications'].map((text) => (
          <StyledTextResized key={text} text={text} maxCharacters={10} />
        ))}
      </Row>
      <Row colGap={12}>
        {[9 * MINUTE, 5 * HOUR, 4 * DAY].map((left) => (
          <Counter key={left} expiresDate={now + left} />
        ))}
      </Row>
    </Section>
  );
}

/**
 * Three tiles of 32.9 percent take 98.7 percent of the width and leave a little for gaps. The
 * fourth would bring it to 131.6 percent, so it shows how the feed treats a tile beyond a full
 * row. The last card has a fixed height and no padding, which confines the screen and its backdrop
 * to a small box.
 */
function Cards() {
  const { colors, textColor } = useTheme();
  // Takes the theme's text colour, so the icon keeps pace with the row's surroundings when the
  // theme changes.
  const shield = <CustomIcon iconLib="Ion" iconName="shield-checkmark" size={28} color={textColor} />;
  return (
    <Section title="Cards">
      <Paper borderWidth={1} borderColor={colors.primary}>
        <StyledText>A card with a border</StyledText>
      </Paper>
      <PaperTouch onPress={onPress}>
        <StyledText>A card to press</StyledText>
      </PaperTouch>
      <ReanimatedPaperTouch entering={FadeInLeft} bgColor={colors.purple} onPress={onPress}>
        <StyledText color={colors.white}>The chosen card</StyledText>
      </ReanimatedPaperTouch>
      <PaperTouchItem title="A plain row" onPress={onPress} />
      <PaperTouchItem
        title="Verification"
        subtitle="A subtitle"
        subtitle2="And a second one"
        icon={shield}
        onPress={onPress}
      />
      <CardFeed>
        {[1, 2, 3, 4].map((tile) => (
          <Paper key={tile} width="32.9%">
            <StyledText>Tile {tile}</StyledText>
          </Paper>
        ))}
      </CardFeed>
      <Paper height={140} padding={0}>
        <ScreenWrapper padding={0} paddingTop={0} paddingBottom={0}>
          <Backdrop>
            <StyledText color={colors.white}>A backdrop over a screen</StyledText>
          </Backdrop>
        </ScreenWrapper>
      </Paper>
    </Section>
  );
}

/**
 * The list is marked as const so that each kind keeps its literal type; as plain strings they
 * would not fit a severity limited to certain names. The spinners go from the defaults to a set
 * size, then to a set size and colour.
 */
function Feedback() {
  const { colors } = useTheme();
  return (
    <Section title="Feedback">
      {(['info', 'success', 'warning'] as const).map((kind) => (
        <StyledAlert key={kind} severity={kind}>
          <StyledText color={colors.white}>A message of the kind {kind}</StyledText>
        </StyledAlert>
      ))}
      <ErrorAlert error="User not found." />
      <Row colGap={20}>
        <Spinner />
        <Spinner size="small" />
        <Spinner size="small" color={colors.green} />
      </Row>
    </Section>
  );
}

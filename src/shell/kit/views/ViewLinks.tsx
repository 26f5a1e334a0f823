/*
 * Lists the known places in groups, with a button for each that starts the app there.
 */
import { Choice, Section } from '@/shell/kit/Section';
import { Row } from '@/ui/layout/Row';
import { places } from './places';

const groups = {
  'Start on a screen': places.screens,
  'Start in an area': places.areas,
  'Start in the guide': places.guide,
  'Start in the login stack': places.login,
  'Start on a dialog': places.dialogs,
};

/**
 * Assigning the location loads the page anew, so the app starts from scratch on the chosen view
 * instead of navigating within the kit.
 */
export function ViewLinks() {
  return Object.entries(groups).map(([title, group]) => (
    <Section key={title} title={title}>
      <Row rowGap={5}>
        {group.map(({ name }) => (
          <Choice key={name} title={name} onPress={() => location.assign(`/kit?open=${name}`)} />
        ))}
      </Row>
    </Section>
  ));
}

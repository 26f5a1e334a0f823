import { ApolloProvider } from '@apollo/client/react';
import { signIn, standIn } from '@test/android/bed';
import { render, screen } from '@testing-library/react-native';
import { createClient } from '@/core/client/createClient';
import { appLogger } from '@/device/log';
import { OpenedApp } from '@/shell/kit/views/OpenedApp';
import { prepareOpening } from '@/shell/kit/views/opening';
import { type Place, viewAt } from '@/shell/kit/views/places';
import { hostViews, settle } from './settle';

const log = jest.spyOn(appLogger, 'error');
const isSlip = (value: unknown) =>
  [TypeError, RangeError, ReferenceError].some((kind) => value instanceof kind);

/** The app may log what went wrong with an answer, but no slip of its own that it has caught. */
const expectMishaps = () =>
  log.mockImplementation((message, ...values) => {
    if (values.some(isSlip)) console.error(message, ...values);
  });

const conditions = {
  'as seeded'() {
    log.mockImplementation((...line) => console.error(...line));
  },
  'with every query refused'() {
    standIn.control.fail('query', 'Not now.');
    expectMishaps();
  },
  'with the thinnest answers'() {
    standIn.control.thin('query');
    expectMishaps();
  },
};

const viewerOf = ({ name }: Place) => (/^Mod[A-Z]/.test(name) ? 'morgan' : 'maya');

/** A browser shows a text anywhere; on a phone one outside `<Text>` is an error. */
const strayTexts = () =>
  hostViews()
    .filter(({ type }) => !['Text', 'TextInput'].includes(String(type)))
    .flatMap((view) => [view.props.children].flat(Infinity))
    .filter((child) => typeof child === 'number' || (child && typeof child === 'string'));

/**
 * Starts the app on each view, under each condition. The bed fails a test on whatever reaches the console,
 * and React tells it of every throw, also of one that the app has caught.
 */
export function sweep(places: Place[]) {
  describe.each(places)('$name ($within)', (place) => {
    test.each(Object.entries(conditions))('is drawn %s', async (_, bringAbout) => {
      await signIn(viewerOf(place));
      const opening = await prepareOpening(place);
      bringAbout();

      render(
        <ApolloProvider client={createClient()}>
          <OpenedApp {...opening} />
        </ApolloProvider>,
      );
      expect(screen.UNSAFE_root.findAll(({ type }) => type === viewAt(place))).toHaveLength(1);
      expect(strayTexts()).toEqual([]);

      await settle();
      expect(strayTexts()).toEqual([]);
    });
  });
}

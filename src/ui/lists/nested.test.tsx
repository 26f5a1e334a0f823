import { renderView, signIn } from '@test/bed';
import { screen, waitFor } from '@testing-library/react';
import { Suspense, use, useState } from 'react';
import { Text } from 'react-native';
import { CardStrip } from './CardStrip';
import { List } from './List';

beforeEach(() => signIn());

const add = {
  label: 'Add',
  glyph: { iconLib: 'MaterialIcons', iconName: 'add' } as const,
  onPress: () => {},
};

/** How far each row's place is from the list's first. */
const tops = () =>
  screen.queryAllByText(/^Row/).map((text) => {
    let cell: HTMLElement | null = text;
    while (cell && getComputedStyle(cell).position !== 'absolute') cell = cell.parentElement;
    return cell && getComputedStyle(cell).top;
  });

test('rows are measured also when React has dropped the first drawing of a strip above them', async () => {
  let answer = () => {};
  const answered = new Promise<void>((resolve) => (answer = resolve));
  let arrive = () => {};
  function Late() {
    use(answered);
    return <Text>Late</Text>;
  }
  function Screen() {
    const [arrived, setArrived] = useState(false);
    arrive = () => setArrived(true);
    const header = arrived && (
      <Suspense fallback={<Text>Loading</Text>}>
        <CardStrip
          height={90}
          items={['a', 'b']}
          keyOf={String}
          renderItem={(it) => <Text>{it}</Text>}
          add={add}
        />
        <Late />
      </Suspense>
    );
    const items = arrived ? ['1', '2', '3'] : [];
    return <List items={items} keyOf={String} renderItem={(it) => <Text>Row {it}</Text>} header={header} />;
  }
  renderView(<Screen />);
  arrive();
  await screen.findByText('Loading');
  answer();
  await screen.findByText('Late');
  await waitFor(() => expect(tops()).toEqual(['0px', '60px', '120px']));
});

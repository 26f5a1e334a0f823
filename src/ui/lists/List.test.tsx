import { member, renderView, sent, signIn, standIn } from '@test/bed';
import { act, screen, waitFor } from '@testing-library/react';
import { createRef, type Ref, useState } from 'react';
import { Text } from 'react-native';
import { NEARBY_PEOPLE } from '@/api/main/people';
import { usePagedList } from '@/core/client/usePagedList';
import { List, type ListHandle } from './List';

type Props = { limit: number; hidden?: boolean; ref?: Ref<ListHandle> };

function People({ limit, hidden, ref }: Props) {
  const people = usePagedList(NEARBY_PEOPLE, {}, { limit });
  return (
    <List
      {...people}
      ref={ref}
      items={hidden ? [] : people.items}
      keyOf={({ _id }) => _id}
      renderItem={() => <Text>Member</Text>}
      empty={<Text>Nobody</Text>}
      ending={<Text>The end</Text>}
    />
  );
}

const pagesAsked = () => sent('nearbyPeople').map(({ variables }) => variables.page);

beforeEach(() => signIn());

test('a failed load is not shown as empty, and can be tried again', async () => {
  standIn.control.fail('nearbyPeople', 'Not now.', 1);
  renderView(<People limit={100} />);
  await screen.findByText('Not now.');
  expect(screen.queryByText('Nobody')).toBeNull();

  await member.click(screen.getByText('Retry'));
  expect((await screen.findAllByText('Member')).length).toBeLessThan(40);
  expect(screen.queryByText('Not now.')).toBeNull();
  expect(screen.queryByText('The end')).toBeNull();
  expect(pagesAsked()).toEqual([1, 1]);
});

test('short pages are asked for until the end is out of reach', async () => {
  renderView(<People limit={15} />);
  await waitFor(() => expect(pagesAsked()).toEqual([1, 2, 3]));
});

test('a list is empty only when its last page has brought nothing to show', async () => {
  renderView(<People limit={100} hidden />);
  await screen.findByText('Nobody');
  expect(pagesAsked()).toEqual([1, 2]);
});

test('a failed pull keeps the rows, and is told also above the end of the list', async () => {
  const list = createRef<ListHandle>();
  renderView(<People limit={100} ref={list} />);
  await screen.findAllByText('Member');
  standIn.control.fail('nearbyPeople', 'Not now.', 1);
  await act(async () => list.current?.refresh());

  expect(screen.getAllByText('Not now.')).toHaveLength(2);
  expect(screen.getAllByText('Member').length).toBeGreaterThan(10);
});

test('a change to one item of a plain array redraws no other', async () => {
  const draw = jest.fn((name: string) => <Text>{name}</Text>);
  function Names() {
    const [items, setItems] = useState(['Ann', 'Ben', 'Cem', 'Dua']);
    const rename = <Text onPress={() => setItems(items.with(1, 'Bea'))}>Rename</Text>;
    return <List items={items} columns={3} keyOf={String} renderItem={draw} header={rename} />;
  }
  renderView(<Names />);
  await screen.findByText('Dua');
  draw.mockClear();

  await member.click(screen.getByText('Rename'));
  await screen.findByText('Bea');
  expect(draw.mock.calls).toEqual([['Bea', 1]]);
});

import '@test/android/bed';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Providers } from '@/shell/Providers';
import { List } from './List';

const numbers = Array.from({ length: 600 }, (_, number) => number);

test('a grid draws only the rows near its window, and can be pulled', async () => {
  const reload = jest.fn(async () => {});
  render(
    <Providers>
      <List
        testID="grid"
        items={numbers}
        keyOf={String}
        renderItem={(number) => <Text>Card {number}</Text>}
        columns={3}
        reload={reload}
      />
    </Providers>,
  );
  expect((await screen.findAllByText(/^Card/)).length).toBeLessThan(120);

  await act(screen.getByTestId('grid').props.refreshControl.props.onRefresh);
  expect(reload).toHaveBeenCalledTimes(1);
});

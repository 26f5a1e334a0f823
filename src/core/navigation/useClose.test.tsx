import { CommonActions, NavigationContainer, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { renderView } from '@test/bed';
import { render, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { closeModal, isModalOpen, openModal, useDialogs } from './dialogs';
import { goBack, navigationRef } from './routes';
import { useClose } from './useClose';

const closers = new Map<string, ReturnType<typeof useClose>>();
beforeEach(() => closers.clear());

function Owner({ name }: { name: string }) {
  const close = useClose();
  useEffect(() => void closers.set(name, close), [name, close]);
  return null;
}
const drawn = (name: string) => waitFor(() => expect(closers.has(name)).toBe(true));

describe('a screen', () => {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const screenOf = (name: string) => <Stack.Screen name={name}>{() => <Owner name={name} />}</Stack.Screen>;
  const stack = () => navigationRef.getRootState()?.routes.map(({ name }) => name);

  async function open(...names: string[]) {
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          {screenOf('First')}
          {screenOf('Form')}
          {screenOf('Cover')}
          <Stack.Screen name="Guide">
            {() => (
              <Stack.Navigator screenOptions={{ headerShown: false }}>{screenOf('Welcome')}</Stack.Navigator>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await drawn('First');
    for (const name of names) {
      navigationRef.dispatch(CommonActions.navigate(name));
      await drawn(name === 'Guide' ? 'Welcome' : name);
    }
  }

  test.each([
    ['on top goes', ['Form'], 'Form', ['First']],
    ['that is covered goes alone', ['Form', 'Cover'], 'Form', ['First', 'Cover']],
    ['with nothing beneath stays', ['Cover'], 'First', ['First', 'Cover']],
  ])('%s', async (_, opened, closed, left) => {
    await open(...opened);
    closers.get(closed)?.();
    expect(stack()).toEqual(left);
  });

  test('that begins an inner stack takes it along', async () => {
    await open('Guide', 'Cover');
    closers.get('Welcome')?.();
    expect(stack()).toEqual(['First', 'Cover']);
  });

  test('that the member has left closes no other, and does not go on', async () => {
    await open('Cover', 'Form');
    const next = jest.fn();
    goBack();
    expect(closers.get('Form')?.andThen(next)).toBe(false);
    expect(stack()).toEqual(['First', 'Cover']);
    expect(next).not.toHaveBeenCalled();
  });
});

describe('a dialog', () => {
  async function open(name: string) {
    openModal('ContentModal', { content: <Owner name={name} /> });
    await drawn(name);
  }

  test('that is covered goes alone, and then goes on', async () => {
    renderView(null);
    await open('lower');
    await open('upper');
    const [, upper] = useDialogs.getState();
    await new Promise<void>((gone) => closers.get('lower')?.andThen(gone));
    expect(useDialogs.getState()).toEqual([upper]);
  });

  test('that the member has left leaves the next of its name open', async () => {
    renderView(null);
    await open('earlier');
    closeModal();
    await open('later');
    expect(closers.get('earlier')?.()).toBe(false);
    expect(isModalOpen('ContentModal')).toBe(true);
  });
});

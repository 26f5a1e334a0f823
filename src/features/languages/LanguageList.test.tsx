/*
 * Opens the list in English, picks German and checks what follows: the callback gets the code, the
 * auth store holds it, and the names come back translated and sorted anew.
 */
import { member, renderView } from '@test/bed';
import { screen } from '@testing-library/react';
import { useAuthStore } from '@/core/stores/useAuthStore';
import { LanguageList } from './LanguageList';

const names = () => screen.getAllByRole('button').map(({ textContent }) => textContent);
const current = () => screen.getByRole('button', { current: true });

test('lists each language once, and after a pick in the order of the new language', async () => {
  const onChange = jest.fn();
  renderView(<LanguageList onChange={onChange} />);
  await screen.findByText('German');
  expect(new Set(names()).size).toBe(35);
  expect(names()).toHaveLength(35);
  expect(names().slice(0, 3)).toEqual(['Bulgarian', 'Chinese', 'Croatian']);
  expect(current()).toHaveTextContent('English');

  await member.click(screen.getByText('German'));
  expect(onChange).toHaveBeenCalledWith('de');
  expect(useAuthStore.getState().lang).toBe('de');
  await screen.findByText('Changing language, please wait...');

  await screen.findByText('Deutsch');
  // Names sort by character code, so "Deutsch" comes before "Dänisch": a plain e has a lower code
  // than ä.
  expect(names().slice(0, 4)).toEqual(['Bulgarisch', 'Chinesisch', 'Deutsch', 'Dänisch']);
  expect(current()).toHaveTextContent('Deutsch');
});

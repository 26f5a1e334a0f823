import { renderView } from '@test/bed';
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { translateIfKnown } from '@/model/translate';
import { translate, translationConfig } from './translations';
import { useLocale } from './useLocale';

function Greeting() {
  const { t } = useLocale();
  return <Text>{t('Password')}</Text>;
}

test('a view shows the English key, then the text of the language picked, then the key where there is none', async () => {
  renderView(<Greeting />);
  expect(screen.getByText('Password')).toBeInTheDocument();
  await translationConfig.changeLanguage('de');
  expect(await screen.findByText('Passwort')).toBeInTheDocument();
  expect(document.documentElement.lang).toBe('de');
  await translationConfig.changeLanguage('sv');
  expect(await screen.findByText('Password')).toBeInTheDocument();
});

test('a view shows the new text as soon as the translations are reloaded', async () => {
  translationConfig.addResourceBundle('de', 'translation', { Password: 'Kennwort' });
  await translationConfig.changeLanguage('de');
  renderView(<Greeting />);
  await screen.findByText('Kennwort');
  await translationConfig.reloadResources();
  expect(await screen.findByText('Passwort')).toBeInTheDocument();
});

test.each(['Join {{1}} Now!', 'Note: it ends. Really.', '<b>Tom & $t(Password)</b>', 'constructor', ''])(
  'the unknown key %j comes back as it is',
  (key) => expect(translateIfKnown(translate, key)).toBe(key),
);

test('a placeholder is left for the caller', async () => {
  translationConfig.addResourceBundle('fi', 'translation', { 'Hello, {{1}}.': 'Hei, {{1}}.' });
  await translationConfig.changeLanguage('fi');
  expect(translateIfKnown(translate, 'Hello, {{1}}.')).toBe('Hei, {{1}}.');
});

import { Linking } from 'react-native';
import { openWebAddress } from './openWebAddress';

test('only web addresses reach the system', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  for (const url of [
    'javascript:alert(1)//https://a.example',
    'intent://a',
    'file:///a',
    '//a.example',
    '',
  ]) {
    await expect(openWebAddress(url)).rejects.toThrow('This link cannot be opened.');
  }
  await openWebAddress('HTTPS://a.example/?b=c');
  expect(openURL.mock.calls).toEqual([['HTTPS://a.example/?b=c']]);
});

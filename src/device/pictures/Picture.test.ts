import { fireEvent, render, screen } from '@testing-library/react';
import { createElement } from 'react';
import { Picture } from './Picture';

const BLURHASH = 'KOD[qP}D^N0}5lO==x-Br=';
const picture = (uri: string, blurhash = BLURHASH) =>
  createElement(Picture, { source: { uri }, blurhash, label: 'Maya' });
const placeholder = () => document.querySelector('img[src^="data:"]');

test('the blurhash shows until the picture has loaded, and again for the next picture of a recycled view', () => {
  const { rerender } = render(picture('/one.jpg'));
  expect(placeholder()).toBeVisible();
  expect(screen.getByAltText('Maya')).not.toBeVisible();

  fireEvent.load(screen.getByAltText('Maya'));
  expect(screen.getByAltText('Maya')).toBeVisible();
  expect(placeholder()).not.toBeVisible();

  rerender(picture('/two.jpg'));
  fireEvent.error(screen.getByAltText('Maya'));
  expect(screen.getByAltText('Maya')).not.toBeVisible();
  expect(placeholder()).toBeVisible();
});

test('a broken blurhash costs only the placeholder', () => {
  render(picture('/one.jpg', 'broken'));
  expect(placeholder()).toBeNull();
  expect(screen.getByAltText('Maya')).toHaveAttribute('src', '/one.jpg');
});

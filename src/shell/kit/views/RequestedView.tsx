/*
 * Reads the wanted view from the address, prepares it, and then draws the app on it or the error
 * that stopped it.
 */
import { useEffect, useState } from 'react';
import { Providers } from '@/shell/Providers';
import { ErrorAlert } from '@/ui/feedback/ErrorAlert';
import { Col } from '@/ui/layout/Col';
import { OpenedApp } from './OpenedApp';
import { type Opening, prepareOpening } from './opening';
import { placeOf } from './places';

async function openingOfAddress() {
  // Splits off the view's name; with type=private, the rest is { type: 'private' }.
  const { open = '', ...texts } = Object.fromEntries(new URLSearchParams(location.search));
  const place = placeOf(open);
  if (!place) throw new Error(`No screen or dialog is named "${open}".`);
  return prepareOpening(place, texts);
}

/** The app, started on the view that the address names: `/kit?open=PhotoModal&type=private`. */
export function RequestedView() {
  const [opening, setOpening] = useState<Opening>();
  const [error, setError] = useState<unknown>();
  // Both outcomes go into state, so a failure is drawn as an alert. Until either arrives, nothing
  // is drawn.
  useEffect(() => void openingOfAddress().then(setOpening, setError), []);

  if (opening) return <OpenedApp {...opening} />;
  return error ? (
    <Providers>
      <Col>
        <ErrorAlert error={error} />
      </Col>
    </Providers>
  ) : null;
}

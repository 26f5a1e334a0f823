import type { Stage } from '../stage';

/** One argument of a control: how the page asks for it and how the HTTP API checks it. */
export type Field = {
  label: string;
  type: 'string' | 'number';
  optional?: boolean;
  example?: string | number;
  choices?: readonly string[];
};

export type ControlRow = {
  title: string;
  hint: string;
  fields: Field[];
  run(stage: Stage, ...args: never[]): unknown;
};

export const operation: Field = { label: 'Operation ("query": all queries)', type: 'string', example: 'me' };
export const times: Field = { label: 'Times (empty: until cleared)', type: 'number', optional: true };
export const username: Field = { label: 'Username', type: 'string', example: 'maya' };

export function checkCounts(...counts: (number | undefined)[]) {
  if (!counts.every((count = 0) => Number.isInteger(count) && count >= 0)) {
    throw new Error('Counts are whole numbers, from 0.');
  }
}

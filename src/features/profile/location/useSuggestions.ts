import { useRef, useState } from 'react';
import { useLater } from '@/core/timers';
import { appLogger } from '@/device/log';

const TYPING_PAUSE = 2000;

/** Rejects when the lookup fails, having told the member: that text can then be asked for again. */
export type FetchData<Suggestion> = (text: string) => Promise<Suggestion[]>;

/** The suggestions for the text that was typed last, asked for once it has stood still. */
export function useSuggestions<Suggestion>(minLength: number, fetchData?: FetchData<Suggestion>) {
  const [suggestions, setSuggestions] = useState<Suggestion[]>([]);
  const [busy, setBusy] = useState(false);
  const [answers] = useState(() => new Map<string, Promise<Suggestion[]>>());
  const lastTyped = useRef('');
  const later = useLater();

  const stillStands = (text: string) =>
    lastTyped.current.length >= minLength && lastTyped.current.trim() === text.trim();

  function offer(list: Suggestion[]) {
    setSuggestions(list);
    setBusy(false);
  }

  async function lookUp(text: string, ask: FetchData<Suggestion>) {
    if (!stillStands(text)) return;
    const answer = answers.get(text) ?? ask(text);
    answers.set(text, answer);
    const list = await answer.catch((error) => {
      appLogger.error('No suggestions', error);
      answers.delete(text);
      return [];
    });
    if (stillStands(text)) offer(list);
  }

  function suggestFor(text: string) {
    lastTyped.current = text;
    if (text.length < minLength || !fetchData) return offer([]);
    setBusy(true);
    later(() => lookUp(text, fetchData), TYPING_PAUSE);
  }

  return { suggestions, busy, suggestFor };
}

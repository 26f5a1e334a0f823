import type { Letter, Signal } from './signals';

async function* eventsOf(body: ReadableStream<Uint8Array>): AsyncGenerator<Signal> {
  const reader = body.getReader();
  const decoder = new TextDecoder();
  let unfinished = '';
  for (let chunk = await reader.read(); !chunk.done; chunk = await reader.read()) {
    const events = (unfinished + decoder.decode(chunk.value, { stream: true })).split('\n\n');
    unfinished = events.pop() ?? '';
    for (const event of events) yield JSON.parse(event.replace('data: ', ''));
  }
}

/** The line to the stand-in server. The member is in the call for as long as it is open. */
export function createLine(origin: string, token: string) {
  const closing = new AbortController();
  let lastLetter: Promise<unknown> = Promise.resolve();

  // Not an EventSource, which could carry the token only in its address.
  async function post(path: string, details: object) {
    const body = JSON.stringify({ token, ...details });
    const answer = await fetch(`${origin}/video/${path}`, { method: 'POST', body, signal: closing.signal });
    if (!answer.ok) throw new Error(`The video service answered ${answer.status}.`);
    return answer;
  }

  return {
    /** Ends only by throwing: the line was refused, broke, or was closed. */
    async listen(callId: string, memberId: string, hear: (signal: Signal) => void) {
      const { body } = await post('join', { callId, memberId });
      if (body) for await (const signal of eventsOf(body)) hear(signal);
      throw new Error('The video service hung up.');
    },
    /** Letters arrive in the order of their sending. */
    send(to: string, letter: Letter) {
      const deliver = () => post('letter', { to, letter });
      return (lastLetter = lastLetter.then(deliver, deliver));
    },
    close: () => closing.abort(),
  };
}

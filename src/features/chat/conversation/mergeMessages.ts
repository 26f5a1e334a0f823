type Dated = { _id: string; created: string };

/** Where the server's clock begins: what an empty chat asks from. */
export const BEGINNING = new Date(0).toISOString();

export const isAfter = (date: string, other: string) => Date.parse(date) > Date.parse(other);

export const laterOf = (date: string, other: string) => (isAfter(date, other) ? date : other);

export const newestDate = (messages: readonly Dated[]) =>
  messages.reduce((newest, { created }) => laterOf(created, newest), BEGINNING);

/**
 * A chat's messages once others have come, each once and the newest first. A poll and the answer to a send
 * add to them. A load replaces them, but for those that have overtaken it on the way.
 */
export function mergeMessages<Message extends Dated>(
  held: readonly Message[],
  incoming: readonly Message[],
  source: 'load' | 'poll' | 'send',
) {
  const newest = newestDate(incoming);
  const kept = source === 'load' ? held.filter(({ created }) => isAfter(created, newest)) : held;
  const byId = new Map([...kept, ...incoming].map((message) => [message._id, message]));
  return [...byId.values()].sort((one, other) => Date.parse(other.created) - Date.parse(one.created));
}

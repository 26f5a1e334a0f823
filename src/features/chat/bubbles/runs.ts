export type Side = 'received' | 'sent';

/** A message's place in a run of messages from one side. A run is counted from its newest, the lowest one. */
export type MessageOrderType = 'alone' | 'firstOfMany' | 'middleMessage' | 'lastOfMany';

export function orderType(sameAbove: boolean, sameBelow: boolean): MessageOrderType {
  if (sameAbove) return sameBelow ? 'middleMessage' : 'firstOfMany';
  return sameBelow ? 'lastOfMany' : 'alone';
}

export const joinsAbove = (order: MessageOrderType) => order === 'firstOfMany' || order === 'middleMessage';
export const joinsBelow = (order: MessageOrderType) => order === 'lastOfMany' || order === 'middleMessage';

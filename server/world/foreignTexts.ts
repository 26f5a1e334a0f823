/** What sample members write about themselves in another language. */
export const foreignDescriptions = {
  es: {
    text: 'Cocinero de día, guitarrista de noche :guitar: Busco a alguien con quien compartir el postre.',
    english: 'Cook by day, guitarist by night :guitar: Looking for someone to share dessert with.',
  },
  fr: {
    text: 'Je viens d’arriver et je cherche encore un bon croissant. Tu m’aides ? :blush:',
    english: 'I have just arrived and am still looking for a good croissant. Will you help me? :blush:',
  },
  de: {
    text: 'Am liebsten draußen, am zweitliebsten in der Küche. Sonntags fahre ich an den See :sunrise:',
    english: 'Happiest outdoors, second happiest in the kitchen. On Sundays I go to the lake :sunrise:',
  },
};

/** The English of a text that is known here. Any other is only marked. */
export const translationOf = (text: string) =>
  Object.values(foreignDescriptions).find((known) => known.text === text)?.english ?? `[Translated] ${text}`;

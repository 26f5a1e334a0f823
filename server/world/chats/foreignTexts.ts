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

/** What those who speak German answer in a chat. */
export const germanAnswers = [
  { text: 'Hallo! Schön, von dir zu hören :blush:', english: 'Hello! Nice to hear from you :blush:' },
  { text: 'Kommst du am Sonntag mit an den See?', english: 'Will you come to the lake on Sunday?' },
  { text: 'Das klingt gut. Ich bringe Kuchen mit.', english: 'That sounds good. I will bring cake.' },
  { text: 'Erzähl mir mehr davon!', english: 'Tell me more about it!' },
];

const knownTexts = [...Object.values(foreignDescriptions), ...germanAnswers];

/** The English of a text that is known here. Any other is only marked. */
export const translationOf = (text: string) =>
  knownTexts.find((known) => known.text === text)?.english ?? `[Translated] ${text}`;

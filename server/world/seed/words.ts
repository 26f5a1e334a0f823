/**
 * Holds the names, jobs, description lines and moods from which sample people can be put together.
 * The name lists are written as blocks of text and split at any run of spaces or line breaks, so
 * their layout is free, but a name cannot contain a space. The text is trimmed first, because a
 * block that begins and ends with a line break would otherwise yield an empty name at both ends: a
 * line break, `Ada  Bea` and another line break become `Ada` and `Bea`.
 */
const words = (text: string) => text.trim().split(/\s+/);

/**
 * The three lists of first names share no entry, so a name can be traced back to one of them. A
 * new name should be checked against the other two, where close spellings such as `Luca` and
 * `Luka` already count as different.
 */
export const womensNames = words(`
  Aisha Alma Amara Anna Astrid Beatriz Camille Carla Chiara Clara Daria Elena Elif Emma Esra Eva Freya
  Greta Hana Hannah Ida Ines Isabel Jana Julia Kaja Keiko Lara Lea Leila Lena Lina Lucia Luisa Marta Mei
  Mila Mina Nadia Naomi Nina Noor Nora Olivia Paula Priya Rosa Sara Selin Sofia Tessa Valentina Yara Zoe
`);

export const mensNames = words(`
  Adam Ahmed Aleks Amir Anton Arjun Ben Bruno Carlos Daniel David Diego Elias Emil Emre Erik Felix Finn
  Gabriel Hugo Ivan Jakob Jamal Jan Joel Karim Kenji Kofi Lars Leo Leon Liam Luca Lukas Marco Mateo Max
  Milan Nico Noah Omar Oscar Pablo Paul Rafael Ravi Samuel Simon Theo Tom Tomas Victor Yusuf
`);

export const neutralNames = words('Alex Ari Charlie Eli Jules Kai Kim Luka Noa Robin Sam Sasha');

/**
 * A double-barrelled name needs a hyphen here, since a space would turn it into two entries.
 */
export const lastNames = words(`
  Abara Ali Andersen Bauer Becker Berg Brandt Chen Costa Demir Dubois Fischer Garcia Haddad Hansen Hoffmann
  Ito Jensen Kaya Keller Khan Koch Kowalski Krause Lang Larsen Lopez Martin Mensah Meyer Moreau Neumann
  Nguyen Novak Okafor Park Patel Petrov Richter Romano Rossi Santos Sato Schulz Silva Vogel Wagner Wolf
`);

/**
 * Only `title` is present in each entry. `company` and `education` may each be absent, and the
 * train driver has neither, so code that reads a job has to cope with `undefined`.
 */
export const jobs = [
  { title: 'Nurse', company: 'City hospital', education: 'Nursing school' },
  { title: 'Architect', company: 'A small studio', education: 'Technical university' },
  { title: 'Teacher', company: 'Primary school', education: 'College of education' },
  { title: 'Chef', company: 'A bistro by the canal' },
  { title: 'Software developer', education: 'Computer science' },
  { title: 'Physiotherapist', company: 'Own practice' },
  { title: 'Carpenter', company: 'Family workshop', education: 'Apprenticeship' },
  { title: 'Illustrator', company: 'Freelance', education: 'School of arts' },
  { title: 'Train driver' },
  { title: 'Biologist', company: 'Botanical garden', education: 'Doctorate' },
  { title: 'Sound engineer', company: 'Concert hall' },
  { title: 'Bookseller', education: 'Literature' },
];

/** A description is one line of each list. */
export const descriptionLines = [
  [
    'New in town and still getting lost on purpose.',
    'Early riser, slow breakfaster :coffee:',
    'I collect houseplants and unfinished novels.',
    'Happiest on a bike with no plan.',
    'Loud laugh, quiet Sundays.',
    'I cook for six even when it is just me :spaghetti:',
    'Part-time climber, full-time dog person :dog:',
    'I know every lake within an hour of here.',
    'Terrible at karaoke and never turn it down :microphone:',
    'Always the one who brings the board games.',
  ],
  [
    'Weekends are for flea markets and long walks.',
    'I am learning Italian, mostly from menus.',
    'My camera roll is nine tenths sunsets :sunrise:',
    'Saving up for a night train to the far north.',
    'Ask me about my sourdough, if you have an hour.',
    'I run so that I can have the second dessert.',
    'Small concerts beat big festivals :guitar:',
    '',
  ],
  [
    'Looking for someone to share the last slice with.',
    'Tell me about the best thing you ate this year.',
    'Say hello, I answer :blush:',
    'Kindness first, the rest we can work out.',
    'Show me your favourite corner of the city.',
    '',
  ],
];

/**
 * These are emoji short codes between colons, written the same way as those inside the description
 * lines, and not the emoji characters themselves.
 */
export const moods = [':heart:', ':blush:', ':sunglasses:', ':coffee:', ':tada:', ':sleeping:', ':fire:'];

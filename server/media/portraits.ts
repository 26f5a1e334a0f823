/** The choices that make a drawn person. Only friendly faces are among them. */
export const features = {
  womensHair: [
    'long',
    'longBangs',
    'longCurly',
    'longAfro',
    'bangs',
    'bangs2',
    'bun',
    'bun2',
    'buns',
    'medium1',
    'medium2',
    'medium3',
    'mediumBangs',
    'mediumBangs2',
    'mediumBangs3',
    'mediumStraight',
  ],
  mensHair: [
    'short1',
    'short2',
    'short3',
    'short4',
    'short5',
    'pomp',
    'flatTop',
    'shaved2',
    'twists',
    'dreads2',
  ],
  face: ['smile', 'calm', 'cute'],
  beard: ['full', 'chin', 'goatee1'],
  glasses: ['glasses', 'glasses2', 'sunglasses'],
  skin: ['ffdbb4', 'f7cba4', 'edb98a', 'd08b5b', 'ae6d42', '8d5a3b'],
  clothes: ['e78276', 'ffcf77', 'fdf6ec', '78cfa0', '6fb7e8', '8fa7df', 'e58fc6'],
} as const;

type Choice<Feature extends keyof typeof features> = (typeof features)[Feature][number];

export type Person = {
  hair: Choice<'womensHair' | 'mensHair'>;
  face: Choice<'face'>;
  skin: Choice<'skin'>;
  clothes: Choice<'clothes'>;
  beard?: Choice<'beard'>;
  glasses?: Choice<'glasses'>;
};

/** A person as a few words for a file name: the name alone is enough to draw the picture again. */
export const describePerson = ({ hair, face, skin, clothes, beard, glasses }: Person) =>
  [hair, face, skin, clothes, beard, glasses].filter(Boolean);

export function personFrom(words: string[]): Person | undefined {
  const among = <Word extends string>(choices: readonly Word[]) =>
    choices.find((word) => words.includes(word));
  const hair = among([...features.womensHair, ...features.mensHair]);
  const [face, skin, clothes] = [among(features.face), among(features.skin), among(features.clothes)];
  if (!hair || !face || !skin || !clothes) return undefined;
  return { hair, face, skin, clothes, beard: among(features.beard), glasses: among(features.glasses) };
}

/** The person from the chest up, as SVG elements that stand in a scene. */
export async function drawPerson({ hair, face, skin, clothes, beard, glasses }: Person) {
  const [{ createAvatar }, style] = await Promise.all([
    import('@dicebear/core'),
    import('@dicebear/open-peeps'),
  ]);
  const avatar = createAvatar(style, {
    head: [hair],
    face: [face],
    skinColor: [skin],
    clothingColor: [clothes],
    headContrastColor: ['8a5a3c'],
    facialHair: beard && [beard],
    facialHairProbability: beard ? 100 : 0,
    accessories: glasses && [glasses],
    accessoriesProbability: glasses ? 100 : 0,
    maskProbability: 0,
  }).toString();
  // The style cuts its figure to a square; a portrait also shows what lies below it.
  const figure = avatar.replace(/^<svg[^>]*>|<\/svg>$|mask="url\(#viewboxMask\)"/g, '');
  return `<g transform="translate(0 130) scale(.92)" fill="none">${figure}</g>`;
}

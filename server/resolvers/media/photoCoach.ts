import { Refusal } from '../../graphql/context';
import type { Resolvers } from '../../graphql/resolverTypes';
import { profilePhotoOf } from '../../world/media/media';

const verdicts = {
  FEMININE: 'Oh, lovely! There is a soft, warm glow about this one, and it suits you beautifully.',
  FLIRTY: 'Well, hello there. With a look like that, somebody is going to forget how to swipe.',
  FUN: 'Ten out of ten, would share my fries! This one looks like the start of a good story.',
  IRONIC: 'A photo of yourself, on a profile of yourself. Bold. Annoyingly, it even works.',
  MASCULINE: 'Solid shot. Straight look, no fuss, good presence. It does the job.',
  POETIC: 'The light rests on you like morning on still water, and your eyes begin a story.',
  PROFESSIONAL: 'The composition is balanced and the subject is clear. It makes a sound first impression.',
  SERIOUS: 'This photo shows you honestly, and that is what earns trust.',
};

const tips = [
  'Daylight from a window would bring out your eyes even more.',
  'Try one from a step closer, so that your face fills the frame.',
  'A calmer background would keep all the attention on you.',
];

export const photoCoach: Resolvers<'api-ai'> = {
  Query: {
    analyzeProfileImage({ mode }, { world, me }) {
      const photo = profilePhotoOf(world, me);
      if (!photo) throw new Refusal('There is no profile photo to analyze.');
      const tip = tips[parseInt(photo.uploadId, 16) % tips.length];
      return `${verdicts[mode ?? 'FUN']} ${tip}`;
    },
  },
};

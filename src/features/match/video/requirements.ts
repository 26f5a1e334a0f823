import type { MeProfile } from '@/api/types';
import { openArea } from '@/core/navigation/areas';
import { navigate } from '@/core/navigation/routes';

type Material = { photos: unknown[]; profile: MeProfile };

const personalFields = [
  'gender',
  'etnicity',
  'relationshipStatus',
  'sexuality',
  'smoking',
  'kids',
  'alcohol',
  'living',
] as const;

const hasPhotos = ({ photos }: Material) => photos.length >= 4;
const hasInterests = ({ profile }: Material) => (profile.interests?.length ?? 0) >= 3;
const hasPersonalInfo = ({ profile }: Material) =>
  personalFields.every((field) => profile[field] !== 'UNDISCLOSED');

const openEditor = () => openArea('menu', 'MyProfile');

const requirements = [
  {
    isMet: hasPhotos,
    hint: 'You need at least 4 photos to use this feature.',
    button: 'Add photos',
    mend: () => navigate('PhotosScreen'),
  },
  {
    isMet: hasInterests,
    hint: 'You need at least 3 interests to use this feature.',
    button: 'Add interests',
    mend: openEditor,
  },
  {
    isMet: hasPersonalInfo,
    hint: 'You need to fill in all personal information to use this feature.',
    button: 'Add personal information',
    mend: openEditor,
  },
] as const;

/** What the member still lacks for the AI to make a video of. */
export const unmetRequirements = (material: Material) => requirements.filter(({ isMet }) => !isMet(material));

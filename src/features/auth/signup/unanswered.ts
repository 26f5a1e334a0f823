import type { ProfileInput } from '@/api/types';

/** The optional questions, as they stand in the profile of a member who wasn't asked them. */
export const unanswered: ProfileInput = {
  interests: [],
  alcohol: 'UNDISCLOSED',
  etnicity: 'UNDISCLOSED',
  kids: 'UNDISCLOSED',
  relationshipStatus: 'UNDISCLOSED',
  religion: 'UNDISCLOSED',
  smoking: 'UNDISCLOSED',
};

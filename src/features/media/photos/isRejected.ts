import type { PhotoFragment } from '@/api/types';

/** A moderator has reviewed it and said no. */
export const isRejected = ({ verified, approved }: Pick<PhotoFragment, 'verified' | 'approved'>) =>
  verified && !approved;

/*
 * Swaps the schema's `isMember` and `isAdmin` for a stored `adminId`, and retypes `created` and
 * `photo`.
 */
import type * as Schema from '../../generated/schema';
import type { Photo } from '../media/media';

export type Group = Omit<Schema.Group, 'created' | 'photo' | 'isMember' | 'isAdmin'> & {
  created: Date;
  adminId: string;
  photo?: Photo;
  promoted: boolean;
};

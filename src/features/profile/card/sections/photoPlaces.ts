import type { Maybe } from '@/model/maybe';

type Photo = { uploadId: string };

/** For each of the five places between the panels: how many extra photos a member needs for it to be filled. */
const NEEDED_FOR_FILLER = [2, 2, 3, 4, 6];
const TAIL_START = 6;

/** Which photos stand between the panels, by place, and which follow behind the last one. */
export function photoPlaces<Own extends Photo>(photos: Own[], profilePhoto: Maybe<Photo>) {
  const extra = photos.filter(({ uploadId }) => uploadId !== profilePhoto?.uploadId);
  return {
    fillers: NEEDED_FOR_FILLER.map((needed, place) => (extra.length >= needed ? extra[place] : undefined)),
    tail: photos.slice(TAIL_START),
  };
}

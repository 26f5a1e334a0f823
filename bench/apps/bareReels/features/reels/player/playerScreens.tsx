import { useQuery } from '@apollo/client/react';
import { useState } from 'react';
import { PAGED_REELS } from '@/api/main/reels';

const page = { height: '100%', scrollSnapAlign: 'start', scrollSnapStop: 'always' } as const;

/** The player's reels as pages that snap, with a bare video element on the one in view. */
export function ReelsScreen() {
  const variables = { page: 1, limit: 20, safeSearch: true };
  const reels = useQuery(PAGED_REELS, { variables }).data?.pagedReels.nodes ?? [];
  const [place, setPlace] = useState(0);
  return (
    <div
      onScroll={({ currentTarget: { scrollTop, clientHeight } }) => {
        const pages = scrollTop / clientHeight;
        if (Math.abs(pages - Math.round(pages)) < 0.2) setPlace(Math.round(pages));
      }}
      style={{ position: 'absolute', inset: 0, overflowY: 'auto', scrollSnapType: 'y mandatory' }}
    >
      {reels.map(({ _id, url }, index) => (
        <div key={_id} style={page}>
          {index === place && (
            <video
              src={url}
              autoPlay
              muted
              loop
              style={{ width: '100%', height: '100%', objectFit: 'cover' }}
            />
          )}
        </div>
      ))}
    </div>
  );
}

export const ReelsForYou = ReelsScreen;

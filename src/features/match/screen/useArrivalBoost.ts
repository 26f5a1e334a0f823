import { useEffect } from 'react';
import { offerOnArrival } from '@/features/credits/offerOnArrival';

/** Offers a boost to the member who has arrived. */
export function useArrivalBoost(arrived: boolean) {
  useEffect(() => {
    if (arrived) offerOnArrival('BoostModal');
  }, [arrived]);
}

import { useEffect, useRef } from 'react';

/** For work that outlasts its owner: gives a way to ask whether the owner is still there. */
export function useIsMounted() {
  const mounted = useRef(false);
  useEffect(() => {
    mounted.current = true;
    return () => void (mounted.current = false);
  }, []);
  return () => mounted.current;
}

import { useRef } from 'react';

/** A dialog answers once: a second press can come before its closing has been drawn. */
export function useOneAnswer() {
  const answered = useRef(false);
  return (answer: () => void) => {
    if (answered.current) return;
    answered.current = true;
    answer();
  };
}

import { useDialogs } from '@/core/navigation/dialogs';

/** Whether a member's card lies over everything. It has sounds of its own, so a video below it rests. */
export const useUnderCard = () => useDialogs((dialogs) => dialogs.some(({ name }) => name === 'UserModal'));

import { type NavigationType, useUiStore } from '@/core/stores/useUiStore';

const orDrawer = (stored: unknown): NavigationType => (stored === 'tabs' ? 'tabs' : 'drawer');

export const useNavigationType = () => orDrawer(useUiStore('navigationType'));

/** The navigation type of this moment, for what is decided at a press. */
export const currentNavigationType = () => orDrawer(useUiStore.getState().navigationType);

import { DrawerActions } from '@react-navigation/native';
import { navigationRef } from './routes';
import { useNavigationType } from './useNavigationType';

export const useDrawer = () => ({ isDrawerNav: useNavigationType() === 'drawer' });

export const toggleDrawer = () => navigationRef.dispatch(DrawerActions.toggleDrawer());

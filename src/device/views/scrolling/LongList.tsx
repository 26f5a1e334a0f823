export { MendedFlashList as LongList } from './MendedFlashList';

import type { RouteName } from '@/core/navigation/routes';
import type { TextKey } from '@/model/translate';

export type HeaderKind =
  /** The screen draws its own top. */
  | 'hidden'
  /** A chevron that closes, and the title in the centre. */
  | 'title'
  /** A chevron that goes back, and the title in the centre. */
  | 'back'
  /** A cross that closes, and a large title beside it. */
  | 'leftTitle'
  /** The same, never shortened. */
  | 'fullLeftTitle'
  /** The small logo, and the title or the drawer's button. */
  | 'area'
  /** The same, with the text logo for a title. */
  | 'logo';

export type RouteRow = {
  header: HeaderKind;
  title?: TextKey;
  /** The filter and location buttons at the right. */
  peopleButtons?: boolean;
  /** Opens as a modal in a stack whose other screens don't. */
  modal?: boolean;
};

export type RouteTable = Partial<Record<RouteName, RouteRow>>;

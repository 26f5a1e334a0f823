import type { BoxProps } from './look';
import { Row } from './Row';

/** A grid of tiles that wraps. */
export function CardFeed(props: BoxProps) {
  return <Row width="100%" alignItems="flex-start" colGap={2} rowGap={2} {...props} />;
}

/*
 * A `Col` laid out sideways; a `flexDirection` in the caller's `style` still wins.
 */
import { Col, type ColProps } from '../Col/Col';

export type RowProps = ColProps;

const HORIZONTAL = { flexDirection: 'row' } as const;

export function Row({ style, ...props }: RowProps) {
  return <Col {...props} style={[HORIZONTAL, style]} />;
}

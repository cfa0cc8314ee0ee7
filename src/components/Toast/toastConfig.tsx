/*
 * Draws the inside of a toast strip, with one layout for each toast type. The host picks the
 * layout by type and passes the request and its themed styles; the border and the height come from
 * the host's strip.
 */
import type { ReactNode } from 'react';

import { Col } from '../Col/Col';
import { Icon } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import { Text } from '../Text/Text';
import type { ToastRequest, ToastType } from './showToast';
import type { toastStyle } from './toastStyle';

type Layout = (request: ToastRequest, styles: ReturnType<typeof toastStyle>) => ReactNode;

/** What each kind of toast holds. */
export const toastConfig: Record<ToastType, Layout> = {
  // The strip has a fixed height here, hence the limit of two lines.
  success: ({ text1 }, styles) => (
    <>
      <Icon name="greenCircleCheck" size={32} />
      <Text style={styles.text} numberOfLines={2}>
        {text1}
      </Text>
    </>
  ),
  custom: ({ text1, props }, styles) => (
    <>
      {props?.iconName && (
        <IconDisc size={32} color="body400">
          <Icon name={props.iconName} size={16} stroke="secondaryText" strokeWidth={2.4} />
        </IconDisc>
      )}
      <Text style={styles.text} numberOfLines={2}>
        {text1}
      </Text>
    </>
  ),
  // The strip is a row, so the two lines need a column of their own.
  info: ({ text1, text2 }, styles) => (
    <Col flex>
      <Text style={[styles.text, styles.title]}>{text1}</Text>
      {text2 ? <Text style={styles.text}>{text2}</Text> : null}
    </Col>
  ),
  // No line limit: this strip has only a minimum height and grows with its message.
  error: ({ text1 }, styles) => (
    <>
      <Icon name="infoCircle" size={24} stroke="error" />
      <Text style={styles.text}>{text1}</Text>
    </>
  ),
};

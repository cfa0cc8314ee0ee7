/*
 * Draws the mark of a result page: an icon on a disc, both chosen by status from one table.
 * Without a status the disc turns transparent and a differently tinted exclamation icon stands in.
 */
import type { ElementIdProps } from '../elementIds/elementIds';
import { Icon, type IconName } from '../Icon/Icon';
import { IconDisc } from '../IconDisc/IconDisc';
import type { ColorProp } from '../theme/colors';

/**
 * The keys are also the type of `status`, so a new row here allows a new status.
 */
const LOOKS = {
  success: { icon: 'check', disc: 'malachite' },
  error: { icon: 'circleExclamation', disc: 'error' },
  existing: { icon: 'mark', disc: 'primary' },
  cancelled: { icon: 'cancelMark', disc: 'primary' },
} satisfies Record<string, { icon: IconName; disc: ColorProp }>;

interface OutcomeDiscProps {
  /** None after a link or a reload. */
  status?: keyof typeof LOOKS;
  /**
   * Sizes the disc alone; the icon stays at 32.
   */
  size?: number;
  ids?: Partial<Record<'disc' | 'icon', ElementIdProps>>;
}

export function OutcomeDisc({ status, size, ids }: OutcomeDiscProps) {
  const look = status && LOOKS[status];

  return (
    <IconDisc size={size} color={look?.disc ?? 'transparent'} {...ids?.disc}>
      <Icon
        name={look?.icon ?? 'circleExclamation'}
        size={32}
        tintColor={look ? 'secondaryText' : 'body500'}
        {...ids?.icon}
      />
    </IconDisc>
  );
}

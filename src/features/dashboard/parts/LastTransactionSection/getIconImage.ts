/*
 * Turns a movement's type code into an icon name through an ordered table of code lists.
 */
import type { IconName } from '@/components/Icon/Icon';

import { MOVEMENT_TYPE_ICONS } from '../../constants/movementTypes';

/**
 * The first row that holds the code wins, so order counts if two lists share one.
 */
const ICONS: [codes: string[], icon: IconName][] = [
  [MOVEMENT_TYPE_ICONS.APPEAL_TYPES, 'appealProduct'],
  [MOVEMENT_TYPE_ICONS.REOPEN_TYPES, 'reOpenProduct'],
  [MOVEMENT_TYPE_ICONS.CLOSE_TYPES, 'closeProduct'],
  [MOVEMENT_TYPE_ICONS.ALARM_TYPES, 'alarm'],
  [MOVEMENT_TYPE_ICONS.FOLLOWUP_TYPES, 'followUp'],
  [MOVEMENT_TYPE_ICONS.DEBT_TYPES, 'totalDept'],
];

/**
 * A code that no list holds makes find return undefined, which ends as 'other'.
 */
export const getIconImage = (movementType: string): IconName =>
  ICONS.find(([codes]) => codes.includes(movementType))?.[1] ?? 'other';

/*
 * Builds the element ids of the request list: the fixed ones once, when the module loads, and
 * those of a card on demand.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

import type { RequestListIds } from '../parts/RequestList';

const SCREEN = 'PendingApproval';

export const PendingApprovalIDs: RequestListIds = {
  title: ElementIDs.text(SCREEN, 'title'),
  subtitle: ElementIDs.text(SCREEN, 'subtitle'),
  list: ElementIDs.list(SCREEN, 'approvalList'),
  emptyText: ElementIDs.text(SCREEN, 'emptyText'),
  // The position keeps the ids of the cards apart: index 0 gives cardButton_0, cardName_0 and so
  // on.
  card: index => ({
    button: ElementIDs.button(SCREEN, `cardButton_${index}`),
    name: ElementIDs.text(SCREEN, `cardName_${index}`),
    tag: ElementIDs.text(SCREEN, `cardTag_${index}`),
    date: ElementIDs.text(SCREEN, `cardDate_${index}`),
    remaining: ElementIDs.text(SCREEN, `cardRemaining_${index}`),
  }),
};

import { ElementIDs } from '@/components/elementIds/elementIds';

import type { RequestListIds } from '../parts/RequestList';

const SCREEN = 'WaitingApproval';

export const WaitingApprovalIDs: RequestListIds = {
  title: ElementIDs.text(SCREEN, 'screenTitle'),
  subtitle: ElementIDs.text(SCREEN, 'screenSubtitle'),
  list: ElementIDs.list(SCREEN, 'approvalList'),
  emptyText: ElementIDs.text(SCREEN, 'emptyText'),
  card: index => ({
    button: ElementIDs.button(SCREEN, `cardButton_${index}`),
    tag: ElementIDs.text(SCREEN, `cardTag_${index}`),
  }),
};

/*
 * Derives element ids from a card's id, so waitingApproval gives cardButton_waitingApproval.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'ReportSharingApprovals';

export const ReportSharingApprovalsIDs = {
  cardButton: (id: string) => ElementIDs.button(SCREEN, `cardButton_${id}`),
  cardLabel: (id: string) => ElementIDs.text(SCREEN, `cardLabel_${id}`),
};

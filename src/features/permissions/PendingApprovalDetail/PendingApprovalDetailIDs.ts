/*
 * Builds the element ids of the detail page once, at module load. The page spreads some on its own
 * elements and passes the whole object to TimeLeft, so a key's name matters beyond the page
 * itself.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'PendingApprovalDetail';

export const PendingApprovalDetailIDs = {
  root: ElementIDs.container(SCREEN, 'root'),
  errorMessage: ElementIDs.text(SCREEN, 'errorMessage'),
  remainingRow: ElementIDs.container(SCREEN, 'remainingRow'),
  remainingText: ElementIDs.text(SCREEN, 'remainingLabel'),
  remainingValue: ElementIDs.text(SCREEN, 'remainingValue'),
  expiredText: ElementIDs.text(SCREEN, 'expiredMessage'),
  form: ElementIDs.container(SCREEN, 'approvalForm'),
  cancelRequest: ElementIDs.button(SCREEN, 'cancelRequest'),
  confirmation: ElementIDs.modal(SCREEN, 'confirmation'),
};

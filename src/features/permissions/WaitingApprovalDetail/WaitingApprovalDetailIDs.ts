import { ElementIDs } from '@/components/elementIds/elementIds';

const SCREEN = 'WaitingApprovalDetail';

export const WaitingApprovalDetailIDs = {
  remainingText: ElementIDs.text(SCREEN, 'remainingLabel'),
  expiredText: ElementIDs.text(SCREEN, 'expired'),
  form: ElementIDs.container(SCREEN, 'form'),
  buttonApprove: ElementIDs.button(SCREEN, 'approve'),
  buttonReject: ElementIDs.button(SCREEN, 'reject'),
  textWall: ElementIDs.modal(SCREEN, 'clarification'),
  alertMessage: ElementIDs.text(SCREEN, 'error'),
};

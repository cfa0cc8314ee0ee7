import { ElementIDs } from '../elementIds/elementIds';

/** The identifiers of the one-time-password block. `flow` is their screen part. */
export const CommonOtpCompIds = {
  group: (flow: string) => ElementIDs.list(flow, 'otpGroup'),
  boxContainer: (flow: string, index: number) => ElementIDs.container(flow, `otp_inputContainer_${index}`),
  box: (flow: string, index: number) => ElementIDs.input(flow, `otp_number_${index}`),
  submitButton: (flow: string) => ElementIDs.button(flow, 'otp_submit'),
  resendButton: (flow: string) => ElementIDs.button(flow, 'otp_resend'),
};

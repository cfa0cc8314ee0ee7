import { showAlert } from '@/platform/alert/alert';

export function alertFailure(message = 'Beklenmedik bir hata oluştu.') {
  showAlert({ title: 'Hata', message, buttons: [{ text: 'Tamam' }] });
}

/** The reply to a request. When none comes, the member is told and the caller's step fails. */
export const replyOrAlert = <Reply>(request: { unwrap: () => Promise<Reply> }) =>
  request.unwrap().catch((failure: unknown) => {
    alertFailure();
    throw failure;
  });

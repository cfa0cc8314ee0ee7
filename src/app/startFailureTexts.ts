/**
 * Title and message of the alert shown when the start fails.
 */
export const START_FAILURE = {
  title: 'Başlatma Hatası!',
  message: 'Uygulama başlatılırken bir hata oluştu. Lütfen tekrar deneyin.',
};

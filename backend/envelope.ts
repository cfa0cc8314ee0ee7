/** Some operations are read by `errorCode` and some by `hataKodu`, so every reply carries both. */
export const accepted = { status: '200', errorCode: 'E000', hataKodu: 'E000' } as const;

export function refused(code: string, message: string, english?: string) {
  return {
    status: '200',
    errorCode: code,
    hataKodu: code,
    hataMesaji: message,
    hataMesajiEng: english,
    errorMessage: message,
  };
}

export const NO_SESSION = refused(
  'E100',
  'İşleminize devam edilemiyor. Lütfen yeniden giriş yapın.',
  'We cannot go on. Please log in again.',
);

export const UNKNOWN_PERSON = refused('E001', 'Kimlik Bilgileri Doğrulanamadı', 'Your identity could not be verified.');

export const NO_SUCH_REPORT = refused('E404', 'Rapor bulunamadı.', 'The report was not found.');

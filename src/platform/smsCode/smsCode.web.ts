/** A browser on a phone hands over the code of an SMS that names this site, once the member agrees. */
export function onSmsCode(listener: (code: string) => void): () => void {
  if (!('OTPCredential' in window)) return () => {};
  const waiting = new AbortController();
  const request = { otp: { transport: ['sms'] }, signal: waiting.signal };

  const readNext = () =>
    navigator.credentials.get(request).then(
      credential => {
        if (!credential || !('code' in credential)) return;
        listener(String(credential.code));
        void readNext();
      },
      // Declined, timed out or no longer wanted: the member types the code.
      () => {},
    );

  void readNext();
  return () => waiting.abort();
}

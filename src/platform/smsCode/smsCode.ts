/**
 * Tells the listener each code that is read from an incoming SMS, until the returned step is run.
 *
 * A phone does not let the application read messages. Its autofill service reads the code instead and types it into
 * the field that carries `textEntry.smsCodeHint`, so there is nothing to tell from here.
 */
export function onSmsCode(_listener: (code: string) => void): () => void {
  return () => {};
}

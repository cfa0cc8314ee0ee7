/** The server sends a bank's page the way it would stand in a string literal: quoted, with escapes. */
export function sanitizeFormContent(text?: string | null): string {
  const trimmed = text?.trim() ?? '';
  const isQuoted = ['"', "'"].some(quote => trimmed.startsWith(quote) && trimmed.endsWith(quote));
  return (isQuoted ? trimmed.slice(1, -1) : trimmed)
    .replaceAll('\\"', '"')
    .replaceAll("\\'", "'")
    .replaceAll('\\r\\n', '')
    .replaceAll('\\t', '');
}

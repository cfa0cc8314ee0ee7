/** "Ayşe Nur Demir" is "Ayşe Nur D." */
export function nameShorter(name?: string | null) {
  const words = (name ?? '').trim().split(' ');
  const last = words.pop() ?? '';
  return words.length > 0 ? `${words.join(' ')} ${last.charAt(0).toUpperCase()}.` : last;
}

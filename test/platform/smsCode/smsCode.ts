const listeners = new Set<(code: string) => void>();

export function onSmsCode(listener: (code: string) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function receiveSmsCode(code: string) {
  listeners.forEach(listener => listener(code));
}

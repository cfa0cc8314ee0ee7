const CHANNEL_LABELS = new Map([
  ['WEB', 'İnternet Şubesi'],
  ['MOBIL', 'Mobil Uygulama'],
  ['MOBILE', 'Mobil Uygulama'],
  ['IOS', 'iOS'],
  ['ANDROID', 'Android'],
]);

/** Where a login was tried. A channel that we have no name for is shown as the server calls it. */
export function getChannelLabel(code?: string | null): string {
  return code ? (CHANNEL_LABELS.get(code.toUpperCase()) ?? code) : '-';
}

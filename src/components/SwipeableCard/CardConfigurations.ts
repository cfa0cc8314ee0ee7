/*
 * Describes cards as data: which item keys supply the title, the lines of text and the badge. The
 * card component looks these keys up at render time, so a new kind of list needs a new entry here
 * rather than a new component.
 */
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** Which fields of an item a card shows. */
export interface SwipeableCardConfig {
  title: { key: string; style?: StyleProp<TextStyle> };
  fields: { key: string; label?: string; style?: StyleProp<TextStyle> }[];
  /**
   * `getValue` receives the item's raw value, possibly undefined, and must return a text for it.
   */
  badge?: { key: string; getValue: (value: unknown) => string; style?: StyleProp<ViewStyle> };
}

/**
 * The merge is shallow: a given `title` replaces the default one whole.
 */
export function createCardConfig(partial: Partial<SwipeableCardConfig>): SwipeableCardConfig {
  return { title: { key: 'title' }, fields: [], ...partial };
}

const RISK_REPORT_PERMISSION = '2';

const REPORT_BADGE = {
  key: 'reportType',
  // Strict comparison with a text: the number 2, like a missing type, yields 'Çek Raporu'.
  getValue: (type: unknown) => (type === RISK_REPORT_PERMISSION ? 'Risk Raporu' : 'Çek Raporu'),
};

const PERIOD = [
  { key: 'startDate', label: 'Başlangıç Tarihi' },
  { key: 'endDate', label: 'Bitiş Tarihi' },
];

const NOTIFICATION_BADGES = new Map<unknown, string>([
  ['warning', 'Uyarı'],
  ['error', 'Hata'],
]);

/**
 * `satisfies` checks each entry yet keeps the exact names, so a misspelt one fails to compile.
 */
export const CardConfigurations = {
  userPermissions: { title: { key: 'maskedInfo' }, fields: PERIOD, badge: REPORT_BADGE },
  userPermissionsReceived: {
    title: { key: 'maskedInfo' },
    fields: [{ key: 'tckn', label: 'TCKN' }, { key: 'vkn', label: 'VKN' }, ...PERIOD],
    badge: REPORT_BADGE,
  },
  userPermissionsQrCheck: {
    title: { key: 'bankName' },
    fields: [{ key: 'checkNo', label: 'Çek Numarası' }],
    badge: { key: 'reportType', getValue: () => 'Çek Raporu' },
  },
  notification: {
    title: { key: 'title' },
    fields: [{ key: 'message' }, { key: 'date', label: 'Tarih' }],
    badge: { key: 'type', getValue: type => NOTIFICATION_BADGES.get(type) ?? 'Bilgi' },
  },
  simple: { title: { key: 'name' }, fields: [{ key: 'description' }] },
} satisfies Record<string, SwipeableCardConfig>;

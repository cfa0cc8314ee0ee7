import type { Read } from '@/components/screenHooks/useRead';

/** For a card that is tested without its screen. */
export const aReadyRead = <Value>(value: Value): Read<Value> => ({
  kind: 'ready',
  value,
  lastValue: value,
  reload() {},
});

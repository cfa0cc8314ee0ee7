import { StyleSheet, View } from 'react-native';

import { ReadState } from '@/components/ReadState/ReadState';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';

import type { PaymentChoice } from '../usePaymentChoice';

/** Says what the list of options lacks: a balance or a package that could not be read must not look like none. */
export function MissingOptions({ choice: { isLoading, options, reads } }: { choice: PaymentChoice }) {
  const styles = useThemedStyle(missingOptionsStyle);
  const unread = Object.values(reads).filter(({ kind }) => ['failed', 'refused', 'denied'].includes(kind));
  const reload = () => new Set([...unread, ...(options.length > 0 ? [] : [reads.options])]).forEach(it => it.reload());

  if (isLoading) return [0, 1].map(row => <View key={row} style={styles.placeholder} />);
  if (options.length === 0) {
    const read = reads.options.kind === 'ready' ? { kind: 'failed' as const } : reads.options;
    return (
      <ReadState read={{ ...read, reload }} texts={{ failed: 'Ödeme yöntemleri şu anda gösterilemiyor.' }} compact />
    );
  }
  // A member without a package may be told so by a refusal.
  const isPackageMissing = reads.packages.kind === 'failed';
  if (reads.balance.kind === 'ready' && !isPackageMissing) return null;
  const missing = isPackageMissing ? 'Paketleriniz' : 'Bakiyeniz';
  return (
    <ReadState read={{ kind: 'failed', reload }} texts={{ failed: `${missing} şu anda görüntülenemiyor.` }} compact />
  );
}

const missingOptionsStyle = ({ colors, radius }: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    placeholder: { height: spacing(74), borderRadius: radius.sm, backgroundColor: colors.body100 },
  });

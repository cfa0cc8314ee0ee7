import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useTheme } from '@/components/theme/useTheme';
import { config } from '@/config';
import { BankView } from '@/platform/bankView/bankView';

import { useBankApproval, type BankOutcomes } from './useBankApproval';

const EDGE_TO_EDGE = '<style>body{margin:0;padding:0}</style>';

/** The pages of BKM Express. The member may leave them at any time, also when one has failed to load. */
export function BkmApproval({ formContent, onApproved, onRefused }: BankOutcomes & { formContent: string }) {
  const { colors } = useTheme().theme;
  const [hasLoaded, setLoaded] = useState(false);
  const { stage, pageEvents } = useBankApproval({
    // Its pages escape their quotation marks twice.
    onApproved: items => onApproved(items.map(it => ({ ...it, deger: it.deger.replaceAll('&amp;quot;', '&quot;') }))),
    onRefused,
  });

  if (stage !== 'loading') return null;
  return (
    <View style={styles.fill}>
      <BankView
        formContent={EDGE_TO_EDGE + formContent}
        baseUrl={config.WEB_BRANCH_URL}
        title="BKM Express"
        onForms={pageEvents.onForms}
        onLoadStart={() => {}}
        onLoadEnd={() => setLoaded(true)}
        onLoadFailure={() => setLoaded(true)}
      />
      {!hasLoaded && <ActivityIndicator size="large" color={colors.accentText} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });

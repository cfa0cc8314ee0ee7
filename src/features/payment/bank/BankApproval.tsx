import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { useBackRule } from '@/components/screenHooks/useBackRule';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { config } from '@/config';
import { BankView } from '@/platform/bankView/bankView';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector, useAppStore } from '@/store/hooks';

import { TO_OPERATIONS } from '../result/resultConfigs';
import { BankApprovalProcessing } from './BankApprovalProcessing';
import { useBankApproval, type BankOutcomes } from './useBankApproval';

/** The way out stands where the button that pays has just been, and a hasty second press would give up the payment. */
const WAY_OUT_DELAY_MS = 3000;

/** Leads the member through the bank's pages until the bank has given its verdict on a card payment. */
export function BankApproval({ formContent, ...outcomes }: BankOutcomes & { formContent: string }) {
  const styles = useThemedStyle(bankApprovalStyle);
  const { c } = useAppTranslation();
  const { stage, pageEvents } = useBankApproval(outcomes);
  // The sale that completes the payment holds Back itself.
  useBackRule({ isHeld: stage !== 'completing' });
  const isAtBank = stage !== 'completing' && stage !== 'over';
  // Back does nothing here.
  const mayBeStuck = stage !== 'shown' && stage !== 'completing';

  return (
    <View style={styles.fill}>
      <View style={styles.fill}>
        {isAtBank ? (
          <BankView formContent={formContent} baseUrl={config.WEB_BRANCH_URL} title="3D Secure" {...pageEvents} />
        ) : (
          <BankApprovalProcessing
            title={'Bankanızdan Onay\nBekleniyor...'}
            subTitle={'Ödeme bilgileriniz kontrol ediliyor\nlütfen bekleyiniz.'}
          />
        )}
        {stage === 'loading' && (
          <View style={styles.cover}>
            <BankApprovalProcessing title={c('common.forwarding3dpaymentpage').value || 'Yönlendiriliyor...'} />
          </View>
        )}
      </View>
      {mayBeStuck && <WayOut />}
    </View>
  );
}

function WayOut() {
  const styles = useThemedStyle(bankApprovalStyle);
  const store = useAppStore();
  const isRequestRunning = useAppSelector(state => state.auth.isLoading);
  const [isOffered, setOffered] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setOffered(true), WAY_OUT_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const { label, run } = TO_OPERATIONS;
  return (
    <View style={styles.wayOut}>
      {isOffered && !isRequestRunning && <Button variant="text" title={label} onPress={() => run(store)} underlined />}
    </View>
  );
}

const bankApprovalStyle = ({ colors }: AppTheme, { responsiveHeight }: ResponsiveHelpers) =>
  StyleSheet.create({
    fill: { flex: 1 },
    cover: { position: 'absolute', inset: 0, backgroundColor: colors.background },
    /** As high as its button, so that the bank's page does not jump when that comes. */
    wayOut: { height: responsiveHeight(56) },
  });

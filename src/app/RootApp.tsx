import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { AlertHost } from '@/components/AlertHost/AlertHost';
import { BlackoutOrganism } from '@/components/BlackoutOrganism/BlackoutOrganism';
import { Loading } from '@/components/Loading/Loading';
import { SystemAlert } from '@/components/SystemAlert/SystemAlert';
import { BaseToast } from '@/components/Toast/BaseToast';
import { useSecureSdk } from '@/features/auth/mfa/useSecureSdk';
import { selectIsAsking } from '@/features/auth/secureSdkSection';
import { ForceUpdateScreen } from '@/features/forceUpdate/ForceUpdateScreen/ForceUpdateScreen';
import { Splash } from '@/features/onboarding/Splash/Splash';
import { useDeepLinkPostLogin } from '@/navigation/links/useDeepLinkPostLogin';
import { RootNavigator } from '@/navigation/RootNavigator';
import { useActivityTracker } from '@/services/session/useActivityTracker';
import { LanguageProvider } from '@/services/translations/LanguageProvider';
import { useAppSelector } from '@/store/hooks';

import { useBackgroundCover } from './useBackgroundCover';
import { usePushRouting } from './usePushRouting';
import { useStartUp } from './useStartUp';

const styles = StyleSheet.create({ root: { flex: 1 } });

export function RootApp({ startedAt }: { startedAt: number }) {
  const mustUpdate = useAppSelector(state => state.forceUpdate.visible);
  const { isCovered, setIsAppInBackground } = useBackgroundCover();
  const { initializeSecureSdk, handleSecureAlert, secureDeviceAlertPayload } = useSecureSdk({ setIsAppInBackground });
  const { isReady, isSplashShown } = useStartUp(startedAt, initializeSecureSdk);
  const { getPanHandlers } = useActivityTracker();
  usePushRouting();
  useDeepLinkPostLogin();

  const showIntegrityAlert = useEffectEvent(() => handleSecureAlert());
  useEffect(() => showIntegrityAlert(), [secureDeviceAlertPayload]);

  return (
    <View testID="app-root" style={styles.root} {...getPanHandlers()}>
      {mustUpdate ? (
        <ForceUpdateScreen />
      ) : (
        <>
          {/* By now the server's texts are stored, and the built-in ones are fetched only where they did not come. */}
          {isReady && (
            <LanguageProvider>
              <Screens isCovered={isCovered} />
            </LanguageProvider>
          )}
          {isSplashShown && <Splash />}
        </>
      )}
      <AlertHost />
    </View>
  );
}

function Screens({ isCovered }: { isCovered: boolean }) {
  const isAsking = useAppSelector(selectIsAsking);
  return (
    <>
      <RootNavigator />
      {/* The time for an answer runs out, however slow another request is. */}
      {!isAsking && <Loading />}
      <SystemAlert />
      <BaseToast />
      <BlackoutOrganism
        isVisible={isCovered}
        logoSource="veltoraLogoBlack"
        secondaryImageSource="splashStepSecond"
        testID="banking-security-blackout"
      />
    </>
  );
}

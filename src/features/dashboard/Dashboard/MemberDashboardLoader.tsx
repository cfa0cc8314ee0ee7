/*
 * Loads the member's dashboard as a separate chunk and shows the bare background until it can be
 * drawn. A successful load is kept at module level, so a load begun by GuestDashboard or an
 * earlier mount spares this one the wait.
 */
import { useDeferredValue, useEffect, useState, type ComponentType } from 'react';
import { View } from 'react-native';

import { InfoBox } from '@/components/InfoBox/InfoBox';
import { Picture } from '@/components/Picture/Picture';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { log } from '@/platform/log/log';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { dashboardStyle } from './dashboardStyle';

type MemberFile = { kind: 'loading' } | { kind: 'failed' } | { kind: 'ready'; MemberDashboard: ComponentType };

/**
 * Only a success is stored. After a failure the next mount starts from 'loading' and tries again.
 */
let fetched: MemberFile | undefined;

/** A guest's first screen carries nothing of the member's. */
export function fetchMemberDashboard(): Promise<MemberFile> {
  // Both outcomes are handled in one step, so callers need no catch of their own.
  return import('../MemberDashboard/MemberDashboard').then(
    ({ MemberDashboard }) => (fetched = { kind: 'ready', MemberDashboard }),
    (error: unknown) => {
      log.error("The member's dashboard could not be loaded", error);
      return { kind: 'failed' };
    },
  );
}

export function MemberDashboardLoader() {
  const styles = useThemedStyle(dashboardStyle);
  const { t } = useAppTranslation();
  const [file, setFile] = useState<MemberFile>(() => fetched ?? { kind: 'loading' });
  // A press that leads home is answered with the ground and the tab bar; the cards and their requests follow.
  const isDue = useDeferredValue(true, false);

  // The retry button only sets the state back to 'loading'; that change of kind is what runs this
  // effect again. Going to 'ready' or 'failed' runs it too, without a new request.
  useEffect(() => {
    if (file.kind === 'loading') void fetchMemberDashboard().then(setFile);
  }, [file.kind]);

  if (file.kind === 'ready' && isDue) return <file.MemberDashboard />;
  return (
    <Picture name="dashboardBackground" style={styles.emptyPage}>
      {file.kind === 'failed' && (
        <View style={styles.failure}>
          <InfoBox
            iconName="warning"
            title={t('page.notloaded.title')}
            subTitle={t('page.notloaded.message')}
            buttonTitle={t('page.notloaded.retry')}
            onPress={() => setFile({ kind: 'loading' })}
          />
        </View>
      )}
    </Picture>
  );
}

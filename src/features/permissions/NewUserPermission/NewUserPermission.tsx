/*
 * Shows the page on which an exception is defined: the tabs for a person or a company, the form of
 * the active tab and the question asked before anything is created. State that concerns both tabs
 * lives in useNewUserPermission, which this component calls and passes down whole. The form opens
 * the confirmation, and the modal drawn here answers it through page.confirm.
 */
import { View } from 'react-native';

import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Header } from '@/components/Header/Header';
import { Tab } from '@/components/Tab/Tab';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { sharingPageStyle } from '../parts/sharingPageStyle';
import { PERMISSION_USER_TYPE } from '../permissionCodes';
import { GranteeForm } from './GranteeForm';
import { NewUserPermissionIDs as IDs } from './NewUserPermissionIDs';
import { useNewUserPermission } from './useNewUserPermission';

const TABS = [
  { key: PERMISSION_USER_TYPE.INDIVIDUAL, title: 'settings.reportsharingapprovals.definenewexception.tab.individual' },
  { key: PERMISSION_USER_TYPE.CORPORATE, title: 'settings.reportsharingapprovals.definenewexception.tab.corporate' },
].map(tab => ({ ...tab, testKey: tab.key }));

export function NewUserPermission() {
  const styles = useThemedStyle(sharingPageStyle);
  const { t } = useAppTranslation();
  // Called above the keyed form, so the active tab and the confirmation outlast the form when a
  // change of tab replaces it.
  const page = useNewUserPermission();
  // An empty masked name falls back to the default wording too, not just an absent one. With a
  // name the question reads 'E*** D**** için onay vermek istiyor musunuz?'.
  const name =
    page.confirmation.subject?.maskedName ||
    t('settings.reportsharingapprovals.definenewexception.confirmation.defaultperson');

  return (
    <View style={styles.fill} {...IDs.container}>
      <Header />
      <View style={styles.tabs} {...IDs.tabContainer}>
        <Tab
          tabs={TABS}
          activeTab={TABS.findIndex(({ key }) => key === page.activeTab)}
          onChangeTab={index => page.changeTab(TABS[index]?.key ?? page.activeTab)}
          {...IDs.tabs}
        />
      </View>
      {/* Drawn anew for each tab: no value, no consent and no late reply passes from one to the other. */}
      <GranteeForm key={page.activeTab} page={page} />

      <ConfirmationModal
        commits
        sheet={page.confirmation}
        title={t('settings.reportsharingapprovals.definenewexception.confirmation.title')}
        description={`${name} ${t('settings.reportsharingapprovals.definenewexception.confirmation.description')}`}
        confirmButtonText={t('common.confirm.button')}
        cancelButtonText={t('common.cancel.button')}
        onConfirm={page.confirm}
        {...IDs.confirmation}
      />
    </View>
  );
}

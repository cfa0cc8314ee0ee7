import { View } from 'react-native';

import { Button } from '@/components/Button/Button';
import { ConfirmationModal } from '@/components/ConfirmationModal/ConfirmationModal';
import { Header } from '@/components/Header/Header';
import { KeyboardScrollView } from '@/components/KeyboardScrollView/KeyboardScrollView';
import { PageFooter } from '@/components/PageFooter/PageFooter';
import { SwipeableCardProvider, useSwipeableCardContext } from '@/components/SwipeableCard/SwipeableCardProvider';
import { Tab } from '@/components/Tab/Tab';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { PageHeading } from '../parts/PageHeading';
import { sharingPageStyle } from '../parts/sharingPageStyle';
import { withCount } from '../parts/withCount';
import { PERMISSION_TO_TYPE } from '../permissionCodes';
import { ExceptionRows } from './ExceptionRows';
import { UserPermissionsIDs as IDs } from './UserPermissionsIDs';
import { useUserPermissions } from './useUserPermissions';

const DIRECTIONS = Object.values(PERMISSION_TO_TYPE);

const TAB_TEXTS = {
  given: 'settings.reportsharingapprovals.mydefinedexceptions.givenpermissions',
  received: 'settings.reportsharingapprovals.mydefinedexceptions.recievedpermissions',
};

/** The exceptions that the member has given and received. */
export function UserPermissions() {
  return (
    <SwipeableCardProvider>
      <Exceptions />
    </SwipeableCardProvider>
  );
}

function Exceptions() {
  const styles = useThemedStyle(sharingPageStyle);
  const { t, c } = useAppTranslation();
  const { resetActiveCard } = useSwipeableCardContext();
  const page = useUserPermissions();
  const { direction, countOf, show, removal } = page;
  const tabs = DIRECTIONS.map(key => ({ key, testKey: key, title: withCount(t(TAB_TEXTS[key]), countOf(key)) }));

  function openForm() {
    resetActiveCard();
    navigate(ScreenNames.NewUserPermission);
  }

  return (
    <View style={styles.fill} {...IDs.container}>
      <Header />
      <View style={styles.tabs} {...IDs.tabs}>
        <Tab
          tabs={tabs}
          activeTab={DIRECTIONS.indexOf(direction)}
          onChangeTab={index => show(DIRECTIONS[index] ?? direction)}
        />
      </View>
      <KeyboardScrollView key={direction} bounces={false} showsVerticalScrollIndicator={false} {...IDs.scroll}>
        <PageHeading
          title={t('settings.reportsharingapprovals.mydefinedexceptions.title')}
          description={c(TAB_TEXTS[direction]).desc}
          ids={IDs}
        />
        <View style={styles.cards}>
          <ExceptionRows {...page} />
        </View>
      </KeyboardScrollView>
      <PageFooter {...IDs.footer}>
        <Button
          title={t('settings.reportsharingapprovals.definenewexception.button')}
          onPress={openForm}
          {...IDs.buttons.newUserPermissionButton}
        />
      </PageFooter>

      <ConfirmationModal
        commits
        sheet={removal.confirmation}
        title={t('settings.reportsharingapprovals.mydefinedexceptions.explanation.1')}
        description={c('settings.reportsharingapprovals.mydefinedexceptions.explanation.1').desc}
        confirmButtonText={t('common.delete.button')}
        cancelButtonText={t('common.cancel.button')}
        onConfirm={removal.removePermission}
        {...IDs.confirmation}
      />
    </View>
  );
}

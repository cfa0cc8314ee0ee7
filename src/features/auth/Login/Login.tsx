import { Container } from '@/components/Container/Container';
import { Gap } from '@/components/Gap/Gap';
import { Header } from '@/components/Header/Header';
import { Tab } from '@/components/Tab/Tab';
import { ForceUpdateModal } from '@/features/forceUpdate/ForceUpdateModal/ForceUpdateModal';
import type { ScreenProps } from '@/navigation/routeParams';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { ActiveUserLoginForm } from './ActiveUserLoginForm';
import { tabItems } from './loginConfigs';
import { TabLoginForm } from './TabLoginForm';
import { useLoginScreen } from './useLoginScreen';

export function Login({ route }: ScreenProps<'Login'>) {
  const { t } = useAppTranslation();
  const { loginType, ownerType, changeKind, changeTab } = useLoginScreen(route.params ?? {});

  return (
    <Container>
      <Header showVeltoraLogo title={ownerType ? '' : t('login.title')}>
        <Tab
          tabs={tabItems.map(tab => ({ ...tab, title: t(tab.title) }))}
          activeTab={tabItems.findIndex(tab => tab.key === loginType)}
          onChangeTab={changeTab}
        />
        <Gap size={16} />
      </Header>
      {ownerType ? (
        <ActiveUserLoginForm loginType={loginType} ownerType={ownerType} onChangeKind={changeKind} />
      ) : (
        <TabLoginForm key={loginType} loginType={loginType} />
      )}
      <ForceUpdateModal />
    </Container>
  );
}

import { setSdkData } from '@/features/auth/secureSdkSection';
import { ROLE_PAGE_MAPPING_FALLBACK } from '@/navigation/roles';
import { contentService } from '@/services/content/contentService';
import { clearFlatMapCache } from '@/services/content/currentContent';
import { messageOf } from '@/services/messageOf';
import { recordAction, timeAction } from '@/services/monitoringActions';
import { networkService } from '@/services/networkService';
import { metadataRequest, onboardingService } from '@/services/onboardingService';
import { getRolePageMapping, processAndSaveRoleMenuList } from '@/services/rolePageMappingService';
import { setContent } from '@/store/contentSection';
import { setRolePageMapping } from '@/store/rolePageMappingSection';
import type { AppDispatch } from '@/store/store';

type AppDataInitResult = { success: true } | { success: false; error: string };

const ROLE_MENU_KEY = '175';

/** Sets the multi-factor switch, and gives the server's role-page mapping when it sent one. */
async function fetchMetadata(dispatch: AppDispatch) {
  if (!(await timeAction('APP_INIT_NETWORK_CHECK', () => networkService.checkConnectivity()))) {
    recordAction('APP_INIT_OFFLINE_MODE');
    return undefined;
  }
  try {
    const request = metadataRequest(ROLE_MENU_KEY, 'SEAL_ACTIVE');
    const { data } = await timeAction('APP_INIT_ONBOARDING_FETCH', () =>
      dispatch(onboardingService.endpoints.fetchOnboardingData.initiate(request, { track: false })),
    );
    if (data) {
      dispatch(setSdkData({ sdkEnabled: Boolean(data.sealActive) }));
      return processAndSaveRoleMenuList(data);
    }
    recordAction('APP_INIT_ONBOARDING_FALLBACK -> API_NO_DATA');
  } catch (error) {
    recordAction(`APP_INIT_ONBOARDING_ERR -> ${messageOf(error)}`);
  }
  return undefined;
}

/** What the first screen needs of the server. Whatever the server does not give comes from storage, or is built in. */
export async function initializeAppData(dispatch: AppDispatch): Promise<AppDataInitResult> {
  try {
    const mapping = await fetchMetadata(dispatch);
    dispatch(setRolePageMapping(mapping ?? getRolePageMapping() ?? ROLE_PAGE_MAPPING_FALLBACK));

    const { version, data } = await timeAction('APP_INIT_CONTENT_FETCH', () => contentService.getContent(dispatch));
    dispatch(setContent({ version: String(version), data }));
    clearFlatMapCache();

    recordAction('APP_INIT_SUCCESS');
    return { success: true };
  } catch (error) {
    recordAction(`APP_INIT_FATAL_ERR -> ${messageOf(error)}`);
    return { success: false, error: messageOf(error, '') };
  }
}

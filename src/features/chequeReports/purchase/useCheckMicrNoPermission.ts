import { useLookup } from '@/components/screenHooks/useLookup';
import type { MicrNoPermissionRequest, MicrNoPermissionResponse } from '@/features/cheques/chequeTypes';
import { kkckService } from '@/features/cheques/kkckService';
import { navigate, resetStackWithTab } from '@/navigation/navigationService';
import { ScreenNames, type TabName } from '@/navigation/screenNames';
import { errorBodyOf } from '@/services/api/apiError';
import { isSuccess } from '@/services/api/envelope';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { useAppSelector } from '@/store/hooks';

const hasConsent = (reply: MicrNoPermissionResponse) => isSuccess(reply, 'status') && reply.hasPermission === true;

const toTab = (label: string, tab: TabName) => ({ label, onPress: () => resetStackWithTab(tab) });

/** A report is sold only on a cheque whose drawer has consented, unless the content switches that check off. */
export function useCheckMicrNoPermission(onSuccess: () => void) {
  const { t } = useAppTranslation();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const check = useLookup(kkckService.endpoints.checkMicrNoPermission, hasConsent);

  function showFailure({ reply, error }: { reply?: object; error?: unknown }) {
    const body = errorBodyOf(error);
    navigate(ScreenNames.KkckResult, {
      testId: 'micrNoPermissionError',
      status: 'error',
      message: 'Çek Bulanamadı',
      description: reply
        ? t('financialreports.checkhasnoconsent.title')
        : body?.errorMessage || body?.hataMesaji || 'Beklenmeyen bir hata oluştu.',
      mainButton: toTab('İşlemler', ScreenNames.Operations),
      secondaryButton: toTab('Ana Sayfa', ScreenNames.Dashboard),
      isAuthenticated,
      requiresAuth: false,
    });
  }

  function checkPermission({ micrNo, securityNo }: MicrNoPermissionRequest) {
    if (t('financialreports.isMicrNoPermissionEnabled') !== 'True') return onSuccess();
    return check.send({ micrNo, securityNo }, { onSuccess, onFailure: showFailure });
  }

  return { checkPermission, isLoading: check.isSending };
}

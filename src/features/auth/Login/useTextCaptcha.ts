import { useState } from 'react';

import { useHasLeft } from '@/components/screenHooks/useHasLeft';
import { explainFailure } from '@/services/api/explainFailure';
import { useAppStore } from '@/store/hooks';

import { useLazyCreateCaptchaQuery } from '../authService';
import type { TextCaptchaData } from '../authTypes';
import { captchaRequestOf } from './loginValues';

/** The picture whose characters the server asks for after a few wrong passwords. */
export function useTextCaptcha() {
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const [createCaptcha] = useLazyCreateCaptchaQuery();
  const [captchaData, setCaptchaData] = useState<TextCaptchaData>();

  async function fetchCaptcha(tckn: string, vkn?: string) {
    const { data, isSuccess } = await createCaptcha(captchaRequestOf({ tckn, vkn }));
    // Without a picture there is nothing to answer, and the form must not insist on an answer.
    if (isSuccess && data?.captchaByteDataStr) setCaptchaData(data);
    else if (!hasLeft()) explainFailure(store);
  }

  return { captchaData, fetchCaptcha, dropCaptcha: () => setCaptchaData(undefined) };
}

import { useAppStore } from '@/store/hooks';

import { callSdkMethod, type SdkMethodName, type SdkMethodParams } from './callSdkMethod';

export function useSecureSdkMethods() {
  const store = useAppStore();
  return {
    callSdkMethod: <Name extends SdkMethodName>(name: Name, params: SdkMethodParams<Name>) =>
      callSdkMethod(store, name, params),
  };
}

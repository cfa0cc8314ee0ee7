import type { AlertConfiguration } from './alertTypes';

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    AlertService: undefined;
    AlertServiceTutorial: undefined;
    /** Without a configuration, as after a link, the page fetches it. */
    CreateFinancialAlert: { alertConf?: AlertConfiguration };
  }
}

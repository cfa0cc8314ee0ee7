export interface CreditScoreDetailParams {
  referenceNo?: string;
  /** For the page guard: just bought about another, or opened from the past ones. */
  routeAuthKey?: 'diger' | 'gecmis';
  /** The screen was pushed over another, to which it goes back. Otherwise it leaves for the dashboard. */
  back?: boolean;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    CreditScoreDetail: CreditScoreDetailParams;
    /** The variant is read by the page guard alone. */
    CreditScoreTutorial: { screenVariant?: string };
  }
}

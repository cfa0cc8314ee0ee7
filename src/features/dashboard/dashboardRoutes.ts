/**
 * Adds the dashboard's screens and their parameters to the shared route types.
 */
declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    Dashboard: undefined;
    ReportPreview: { name?: string };
    ReportPurchase: undefined;
    Notification: undefined;
  }
}

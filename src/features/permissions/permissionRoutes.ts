import type { SharingRequest } from './requestReplies';

/** The list that the hub has loaded. Without one, or with an empty one, the page asks for itself. */
type RequestListParams = { approvalList?: SharingRequest[] } | undefined;

export interface RequestParams {
  talepId?: string;
  token?: string;
  /** The time left as the server sent it with the list. */
  kalanSure?: string;
  raporTuru?: string;
  talepEdilenUnvan?: string;
}

export interface OwnRequestParams extends RequestParams {
  talepEdilenKisiTipi?: string;
  talepBaslangicZamani?: string;
}

declare module '@/navigation/routeParams' {
  interface DeclaredParams {
    ReportSharingApprovals: undefined;
    UserPermissions: undefined;
    NewUserPermission: undefined;
    WaitingApproval: RequestListParams;
    PendingApproval: RequestListParams;
    WaitingApprovalDetail: RequestParams | undefined;
    PendingApprovalDetail: OwnRequestParams | undefined;
    PermissionResult: { type: 'success' | 'error'; title: string; description?: string } | undefined;
  }
}

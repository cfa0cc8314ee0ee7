/*
 * Adds the endpoints for exceptions and sharing requests to the app's one `apiService`, with the
 * request and reply types of `permissionTypes`. Nearly all are mutations, the lists and details
 * included, so RTK Query does not keep their replies as a cache by argument and each read has to
 * be triggered. The list of durations is the one query; its reply is kept for an hour (3600
 * seconds) after its last use.
 */
import { AGREEMENT_TYPE } from '@/features/auth/constants';
import { apiService } from '@/services/api/apiService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { post, put } from '@/services/api/operations';
import { Endpoints } from '@/services/endpoints';

import type * as Wire from './permissionTypes';

/**
 * `UserPermissions` serves two endpoints: a post lists the exceptions, a put creates one.
 */
const { Permission } = Endpoints;

export const permissionService = apiService.injectEndpoints({
  // A second argument to `post` names fields that the caller does not supply, such as the template
  // code. The names do not tell reads from writes: `getReplyPermission` and `getCancelRequest`
  // send an answer and a cancellation.
  endpoints: build => ({
    userPermissions: build.mutation<Wire.UserPermissionsResponse, Wire.PermissionListRequest>({
      query: post(Permission.UserPermissions),
    }),
    userPermissionsToMe: build.mutation<Wire.PermissionsToMeResponse, Wire.PermissionListRequest>({
      query: post(Permission.PermissionsToMe),
    }),
    removeUserPermission: build.mutation<ApiResponseEnvelope, Wire.RemovePermissionRequest>({
      query: post(Permission.RemoveUserPermission),
    }),
    createUserPermission: build.mutation<ApiResponseEnvelope, Wire.CreateUserPermissionRequest>({
      query: put(Permission.UserPermissions),
    }),
    tcknVknQuery: build.mutation<Wire.TcknVknResponse, Wire.TcknVknRequest>({ query: post(Permission.TcknVknQuery) }),
    getPermissionTimeList: build.query<Wire.PermissionTimeListResponse, void>({
      query: post(Permission.TimeList),
      keepUnusedDataFor: 3600,
    }),
    agreementTemplate: build.mutation<Wire.AgreementTemplateResponse, void>({
      query: post(Permission.Agreement, { templateCode: AGREEMENT_TYPE.AGREEMENT }),
    }),

    getReportSharingApprovals: build.mutation<Wire.ApprovalsResponse, void>({ query: post(Permission.PendingList) }),
    getMyRequest: build.mutation<Wire.MyRequestsResponse, void>({ query: post(Permission.MyRequest) }),
    getPermissionRequestDetail: build.mutation<Wire.PermissionRequestDetail, Wire.RequestKey>({
      query: post(Permission.RequestDetail, { getRequestInfo: true }),
    }),
    getReplyPermission: build.mutation<Wire.PermissionReplyResponse, Wire.PermissionReplyRequest>({
      query: post(Permission.Reply),
    }),
    getCancelRequest: build.mutation<Wire.CancelResponse, Wire.CancelRequest>({
      query: post(Permission.CancelRequest),
    }),
  }),
});

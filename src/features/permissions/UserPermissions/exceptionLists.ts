import type { Operation } from '@/components/screenHooks/useRead';
import type { ReadCall } from '@/services/api/abandonRead';
import { isAccepted, type ApiResponseEnvelope } from '@/services/api/envelope';
import { listOf, requireSuccess, textOf } from '@/services/api/replyFields';

import { failureWords } from '../failureWords';
import { PERMISSION_TYPES, type PermissionType } from '../permissionCodes';
import { permissionService } from '../permissionService';
import type * as Wire from '../permissionTypes';
import { sortCombinedData } from './sortCombinedData';

const { RISK, CHECK } = PERMISSION_TYPES;

export interface ExceptionRow {
  /** What the card shows, under the names of its configuration. */
  face: Record<'maskedInfo' | 'startDate' | 'endDate' | 'reportType', string> & { tckn?: string; vkn?: string };
  /** Only a given exception can be deleted. */
  removal?: Wire.RemovePermissionRequest;
}

export interface ExceptionList {
  rows: ExceptionRow[];
  /** Present when only the risk rows have come: what the server said of the others, which may be nothing. */
  chequeRefusal?: string;
}

/** Under the envelope of the risk reply, which decides whether there is a list. */
type BothReplies<Reply> = ApiResponseEnvelope & { risk: Reply; cheque: Reply };

/** Asks for the risk rows, and then for the cheque rows. The argument only tells one load from the next. */
function bothTypes<Reply extends ApiResponseEnvelope>(
  operation: Operation<Wire.PermissionListRequest, Reply>,
): Operation<number, BothReplies<Reply>> {
  return {
    name: operation.name,
    initiate: (_load, options) => dispatch => {
      let running: ReadCall<Reply> | undefined;
      const ask = (reportType: PermissionType) => {
        running = dispatch(operation.initiate({ reportType }, options));
        return running.unwrap();
      };
      return {
        abort: () => running?.abort(),
        async unwrap() {
          const risk = await ask(RISK);
          const cheque = await ask(CHECK);
          return { ...risk, risk, cheque };
        },
      };
    },
  };
}

export const givenExceptions = bothTypes<Wire.UserPermissionsResponse>(permissionService.endpoints.userPermissions);

export const receivedExceptions = bothTypes<Wire.PermissionsToMeResponse>(
  permissionService.endpoints.userPermissionsToMe,
);

function merge<Reply extends ApiResponseEnvelope, Row>(
  { risk, cheque }: BothReplies<Reply>,
  rowsOf: (reply: Reply, reportType: PermissionType) => Row[],
) {
  if (!isAccepted(risk)) throw new TypeError('The reply is empty');
  if (!isAccepted(cheque)) return { rows: rowsOf(risk, RISK), chequeRefusal: failureWords({ reply: cheque }) };
  return { rows: [...rowsOf(risk, RISK), ...rowsOf(cheque, CHECK)] };
}

/** "26052027" is "26.05.2027"; any other text is shown as it came. */
const readableDay = (text: string) => text.replace(/^(\d\d)(\d\d)(\d{4})$/, '$1.$2.$3');

const givenRowsOf = (reply: Wire.UserPermissionsResponse, reportType: PermissionType) =>
  listOf(reply.permissionProfileBeanList).map(entry => ({
    face: {
      maskedInfo: textOf(entry.maskedName) || textOf(entry.name),
      startDate: textOf(entry.consentStartDate),
      endDate: textOf(entry.consentEndDate),
      reportType,
    },
    removal: {
      reportType,
      permissionId: reply.permissionId || null,
      prefProfileId: textOf(entry.prefProfileId) || null,
      consentType: reply.consentType || null,
    },
  }));

export function readGiven(replies: BothReplies<Wire.UserPermissionsResponse>): ExceptionList {
  requireSuccess(replies.risk, 'errorCode');
  const list = merge(replies, givenRowsOf);
  const rows = sortCombinedData(list.rows, ({ face, removal }) => ({ ...face, id: Number(removal.prefProfileId) }));
  return {
    ...list,
    // Written anew only now, for the order is read from what the server sent.
    rows: rows.map(({ face, removal }) => ({
      face: { ...face, startDate: readableDay(face.startDate), endDate: readableDay(face.endDate) },
      removal,
    })),
  };
}

/** These rows lack the fields by which the given ones are ordered, and stay as they came. */
export const readReceived = (replies: BothReplies<Wire.PermissionsToMeResponse>): ExceptionList =>
  merge(replies, (reply, reportType) =>
    listOf(reply.permissionToMeList).map(entry => ({
      face: {
        maskedInfo: textOf(entry.title) || `${textOf(entry.name)} ${textOf(entry.surname)}`.trim(),
        startDate: readableDay(textOf(entry.startDate)),
        endDate: readableDay(textOf(entry.endDate)),
        tckn: textOf(entry.tckn) || undefined,
        vkn: textOf(entry.vkn) || undefined,
        reportType,
      },
    })),
  );

import { digitsOf } from '@/services/format/digits';

import { PERMISSION_USER_TYPE, type GranteeKind } from '../permissionCodes';
import type { CreateUserPermissionRequest, TcknVknRequest } from '../permissionTypes';
import type { ExceptionValues } from './exceptionForm';

/** The form as it was when the server recognised the party. What is created comes from here, never from the form. */
export interface Submission {
  kind: GranteeKind;
  values: ExceptionValues;
  maskedName?: string;
}

const isPerson = (kind: GranteeKind) => kind === PERMISSION_USER_TYPE.INDIVIDUAL;

export const identityQueryOf = ({ kind, values }: Submission): TcknVknRequest =>
  isPerson(kind) ? { tckn: values.tckn, birthday: digitsOf(values.birthDate) } : { vkn: values.vkn };

/** A company's user is not shown the three consents, which so go out as false. */
export const creationOf = ({ kind, values, maskedName = '' }: Submission): CreateUserPermissionRequest => ({
  permissionProfileBean: {
    tcknVkn: isPerson(kind) ? values.tckn : values.vkn,
    idType: isPerson(kind) ? '1' : '2',
    birthday: isPerson(kind) ? digitsOf(values.birthDate) : '',
    consentValidityYear: values.permissionDuration,
    name: maskedName,
  },
  consentType: '1',
  explicitConsentDataProcess: values.explicitConsentDataProcess,
  explicitConsentDataAccess: values.explicitConsentDataAccess,
  lightingTextClicked: values.lightingTextClicked,
  reportType: values.reportType,
});

export function getSuccessDescription({ kind, values }: Submission) {
  const party = isPerson(kind)
    ? `${values.tckn} TC kimlik numaralı şahısa`
    : `${values.vkn} vergi kimlik numaralı kuruma`;
  return `${party} ${values.permissionDuration} aylık istisna tanımlandı.`;
}

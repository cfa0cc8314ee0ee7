import { isCommercialCheck } from '../checkIdentity';
import { joined } from '../checkTexts';
import { CHECK_TAB_TYPES, type CheckTab } from '../chequeCodes';
import type { RegisteredCheck } from '../chequeTypes';
import type { LabelledRow } from '../parts/LabelledRows';

type TextField = Exclude<keyof RegisteredCheck, 'checkAmount' | 'cancelable'>;
type Row = [key: string, label: string, ...fields: TextField[]];

const PERSON_NUMBER: Row = ['checkEditedTckn', 'checkregistersystem.checkissuerstckn', 'requestedTckn'];

const COMPANY: Row[] = [
  ['firmTitle', 'checkregistersystem.companytitle', 'requestedTitle'],
  ['firmVkn', 'checkregistersystem.companytaxid', 'requestedVkn'],
];

const SIGNATORY: Row = [
  'checkEditedTitlNameSurname',
  'checkregistersystem.companypersonnelnamesurname',
  'checkEditedTitle',
];

const OTHER_PARTY: Record<CheckTab, Record<'person' | 'company', Row[]>> = {
  [CHECK_TAB_TYPES.MY_REGISTERED_CHECKS]: {
    person: [['requestedTitle', 'checkregistersystem.checkregisteredperson', 'requestedTitle'], PERSON_NUMBER],
    company: [
      ...COMPANY,
      SIGNATORY,
      ['employeeTckn', 'checkregistersystem.companypersonnelid', 'checkEditedTcknMasked'],
    ],
  },
  [CHECK_TAB_TYPES.REGISTERED_CHECKS]: {
    person: [['checkEditedTitle', 'checkregistersystem.personregisteredcheck', 'requestedTitle'], PERSON_NUMBER],
    company: [
      ...COMPANY,
      ['employeeName', 'checkregistersystem.companypersonnelnamesurname', 'operationTitle'],
      ['employeeTckn', 'checkregistersystem.companypersonneltckn', 'operationTckn'],
    ],
  },
};

const LEAF: Row[] = [
  ['eftCodeBank', 'checkregistersystem.eftcodeorbank', 'checkEftCode', 'checkBankName'],
  ['branchCodeName', 'checkregistersystem.branchcodeorname', 'checkBranchNo', 'checkBranchName'],
  ['serialNo', 'checkregistersystem.checkserialnumber', 'checkSerialNo'],
  ['orderNo', 'checkregistersystem.checksequencenumber', 'checkOrderNo'],
  ['accountNo', 'checkregistersystem.accountnumber', 'checkAccountNo'],
  ['registrationDate', 'checkregistersystem.checkregistrationdate', 'requestEndTime'],
];

export const detailRowsOf = (check: RegisteredCheck, tab: CheckTab): LabelledRow[] =>
  [...OTHER_PARTY[tab][isCommercialCheck(check) ? 'company' : 'person'], ...LEAF]
    .filter(row => row !== SIGNATORY || check.checkEditedTitle?.trim())
    .map(([key, label, ...fields]) => ({ key, label, value: joined(fields.map(field => check[field])) }));

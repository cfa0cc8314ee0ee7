/*
 * Checks where a solution card leads for different visitors and loaded reports. Each row builds a
 * full content key around one product word and compares the route's name and parameters.
 */
import { LoginType } from '@/store/authSection';

import { solutionTargetOf } from './solutionTargets';

const latest = (referansNo: string) => ({ referansNo, urunId: 0, urunTarihi: '' });
const NONE = { reportErrorMessage: null };
/**
 * Every report has its own number, so a target that took the wrong report would show.
 */
const ALL = { ...NONE, riskReport: latest('risk'), checkReport: latest('cheque'), qrCodeCheckReport: latest('qr') };

const guest = { isAuthenticated: false, roleId: null };
const person = { isAuthenticated: true, memberType: LoginType.Individual, roleId: 0 };
const company = { isAuthenticated: true, memberType: LoginType.Commercial, roleId: 5 };
/**
 * Differs from the company in its role alone, so that a changed result can only come from the
 * role.
 */
const restricted = { ...company, roleId: 13 };

// "qrcodecheckreport" also contains "checkreport", so its rows guard the order in which the words
// are tried.
it.each([
  ['qrcodecheckreport', company, ALL, 'QRCodeCheckReportDetail', 'qr'],
  ['qrcodecheckreport', company, NONE, 'QRCodeCheckReportTutorial', undefined],
  ['checkreport', company, ALL, 'CheckReportDetail', 'cheque'],
  ['checkreport', restricted, ALL, 'CheckReportTutorial', undefined],
  ['commercialriskreport', company, ALL, 'CommercialRiskReportDetail', 'risk'],
  ['commercialriskreport', restricted, ALL, 'CommercialRiskReportTutorial', undefined],
  ['commercialriskreport', person, ALL, 'CommercialRiskReportTutorial', undefined],
  ['checkregistrationsystem', person, ALL, 'CheckRegistrationSystem', undefined],
  ['checkregistrationsystem', guest, NONE, 'CheckRegistrationNonLoginSteps', undefined],
  ['unknown', company, ALL, undefined, undefined],
])('leads from %s for %j', (solution, auth, operation, name, referenceNo) => {
  const target = solutionTargetOf(`commercialsolutions.${solution}.explanation.1`, { auth, operation });
  expect(target?.name).toBe(name);
  // With no reference number the && gives undefined, which is what a product page has for params.
  expect(target?.params).toEqual(referenceNo && { referenceNo, back: true });
});

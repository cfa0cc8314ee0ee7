/*
 * Guards the pairing of scanned cheques with their drawers in `withLongHistory`.
 */
import { DRAWERS } from './chequeLeaves';
import { withLongHistory } from './longHistory';
import { aMember } from './members';
import { reportDetailOf } from './reports';

it("opens each past QR-coded report on its own cheque's drawer", () => {
  const member = withLongHistory(aMember(), 3);
  const details = member.reports.map(report => reportDetailOf(member, report)).filter(it => it.qrCheckReportBean);
  // Reports come oldest first, so the names run from the third cheque taken back to the first.
  expect(details.map(({ reportOwner }) => reportOwner)).toEqual(
    [DRAWERS.otherPerson, DRAWERS.company, DRAWERS.person].map(({ name }) => name),
  );
});

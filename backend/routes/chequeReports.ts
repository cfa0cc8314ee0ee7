/*
 * Serves the cheque report in three places: the check of a scanned leaf before a report on it, the
 * permission for a line of magnetic figures, and the summary card of the dashboard. The first
 * reads the leaf and its drawer from world, the last reads the member's newest cheque report. They
 * share no state, and nothing is changed here.
 */
import { CHECK_REPORT_DATA } from '@/features/chequeReports/checkReportData';
import type * as Wire from '@/features/cheques/chequeTypes';
import type { CashCheckSummaryResponse } from '@/features/dashboard/dashboardTypes';
import { productNumberOf } from '@/features/reports/products';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted, NO_SESSION } from '../envelope';
import { CHEQUES, type ChequeLeaf } from '../world/chequeLeaves';
import { findLeaf, REFUSED_LEAF, UNKNOWN_CODE } from '../world/chequeRegistrations';
import { legalStatusOf } from '../world/drawers';
import { identityOf } from '../world/members';
import { CHEQUE_REPORT, maskedName, newestReport, reportDetailOf } from '../world/reports';

/** The line of magnetic figures at a leaf's foot. */
const micrNoOf = ({ orderNo, bank, branch, accountNo }: ChequeLeaf) => orderNo + bank.code + branch.no + accountNo;

export function chequeReportRoutes(api: Api) {
  api.member<Wire.CheckControlRequest, Wire.CheckControlInfo>(
    Endpoints.KKCK.ControlKKCKCheck,
    ({ body, member, world }) => {
      const id = identityOf(member);
      // The request must name the caller's own identity, which is the one the session belongs to.
      if (body.requestedTcknVkn !== id) return NO_SESSION;
      const leaf = findLeaf(world, body.qrContent);
      // A code that belongs to no leaf and a leaf that is refused get different replies, although
      // both end here.
      if (!leaf || leaf.isRefused) return leaf ? REFUSED_LEAF : UNKNOWN_CODE;

      // The product depends on whether the caller drew the cheque or somebody else did. Only the
      // last three figures of the order number are shown: one that ends in 234 becomes ****234.
      return {
        ...accepted,
        ...legalStatusOf(leaf),
        showNewLegalWarning: true,
        productId: productNumberOf('qrReport', leaf.drawer.id !== id),
        checkNo: body.qrContent,
        maskedCheckNo: `****${leaf.orderNo.slice(-3)}`,
        checkOwner: leaf.drawer.name,
        checkOwnerMasked: maskedName(leaf.drawer.name),
        checkBankName: leaf.bank.name,
        micrNo: micrNoOf(leaf),
        securityNo: leaf.serialNo + leaf.orderNo,
      };
    },
  );

  // Refuses an empty number and that of the one leaf without consent. Other numbers pass, even if
  // they belong to no known leaf.
  api.member<Wire.MicrNoPermissionRequest, Wire.MicrNoPermissionResponse>(Endpoints.Permission.MicrNo, ({ body }) => ({
    ...accepted,
    hasPermission: Boolean(body.micrNo) && body.micrNo !== micrNoOf(CHEQUES.withoutConsent),
  }));

  api.member<void, CashCheckSummaryResponse>(Endpoints.Dashboard.CheckCard, ({ member }) => {
    const report = newestReport(member, CHEQUE_REPORT);
    // The empty object stands in for a missing report, so that no report and a report without
    // cheque data both end in the return below, which hides the card.
    const { checkReportBean: body, reportDate, referenceNo } = report ? reportDetailOf(member, report) : {};
    if (!body) return { ...accepted, cekOzetiGosterilecekMi: false };

    return {
      ...accepted,
      cekOzetiGosterilecekMi: true,
      endeks: String(body.checkPointSummary?.point),
      odenmemisCekAdet: Number(body.generalCheckInfo?.nofbackWrittenUnpaid),
      raporTarihi: reportDate,
      referansNo: referenceNo,
      skorAralikBeanList: CHECK_REPORT_DATA.cardExplanation.map(({ min, max }) => ({ min, max })),
    };
  });
}

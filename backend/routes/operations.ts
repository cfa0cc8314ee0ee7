/*
 * Answers two questions from a member's stored reports: which is the newest of each product, and
 * whether one was already produced today. Both handlers only read `member.reports` and work out
 * the answer on each call.
 */
import type * as Wire from '@/features/reports/reportRequestTypes';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

import type { Api } from '../api';
import { accepted } from '../envelope';
import { identityOf } from '../world/members';
import { newestReport } from '../world/reports';

const { Report } = Endpoints;

export function operationRoutes(api: Api) {
  // The filter compares objects, not values, so it relies on `newestReport` handing back the very
  // element held in `member.reports`.
  api.member<object, Wire.LatestReportsResponse>(Report.SearchReport, ({ member }) => ({
    ...accepted,
    gecmisEnGuncelRaporList: member.reports
      .filter(report => report === newestReport(member, report.productId))
      .map(({ productId, createdAt, referenceNo }) => ({
        urunId: productId,
        urunTarihi: dayjs(createdAt).format('YYYY-MM-DD HH:mm:ss'),
        referansNo: referenceNo,
      })),
  }));

  api.member<Wire.SameDayControlRequest, Wire.SameDayControlResponse>(
    Report.SameDayControlRequest,
    ({ body, member }) => {
      // The company number wins if both are sent. With neither, the latest report of the product
      // counts, whoever it is about.
      const asked = body.requestedVkn ?? body.requestedTckn;
      // `findLast` goes by position in the array, so today's report is found only if newer reports
      // are stored after older ones.
      const report = member.reports.findLast(
        ({ productId, about }) => productId === body.productId && (!asked || (about && identityOf(about) === asked)),
      );
      return report && dayjs().isSame(report.createdAt, 'day')
        ? { ...accepted, reportGeneratedToday: true, reportReferenceNo: report.referenceNo }
        : { ...accepted, reportGeneratedToday: false };
    },
  );
}

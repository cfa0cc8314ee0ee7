/*
 * Shows and moves the dates on which a package produces its regular reports. Each handler first
 * finds the schedule of the named package, then displays it, previews another day of the month or
 * applies that day. Preview and update share `movedToDay`, so the client is shown the same
 * calculation that is later stored, and only the update uses up a change.
 */
import type * as Wire from '@/features/packages/ownedPackageService';
import type { ApiResponseEnvelope } from '@/services/api/envelope';
import { dayjs } from '@/services/calendar';
import { Endpoints } from '@/services/endpoints';

import type { Api, MemberCall } from '../api';
import { accepted, refused } from '../envelope';
import { runningPackages } from '../world/packages';
import { CHANGES_ALLOWED, isProduced, movedToDay } from '../world/reportSchedules';

const { Report } = Endpoints;

const NO_SCHEDULE = refused('E402', 'Düzenli rapor kaydı bulunamadı.', 'No regular report was found.');
const NO_CHANGES = refused('E402', 'Rapor değiştirme hakkınız bulunmamaktadır.', 'You have no changes left.');

/**
 * Gives undefined if the sale is not among the member's running packages and also if that package
 * has no schedule; callers answer both with NO_SCHEDULE. The object found is the live one, so
 * changes to it last.
 */
const scheduleOf = ({ member, body }: MemberCall<Wire.PackageSale>) =>
  runningPackages(member).find(({ packageSaleId }) => packageSaleId === body.packageSalesId)?.schedule;

/**
 * Day and month are padded to two digits: 5 March 2030 becomes 05032030. The display handler uses
 * slashes instead.
 */
const digitsOf = (date: Date) => dayjs(date).format('DDMMYYYY');

export function regularReportRoutes(api: Api) {
  api.member<Wire.PackageSale, Wire.RegularReportDateDisplayResponse>(Report.RegularReportDateDisplay, call => {
    const schedule = scheduleOf(call);
    if (!schedule) return NO_SCHEDULE;
    const packageUsingStatusInfoBean = schedule.dates.map(date => ({
      productUsedDate: dayjs(date).format('DD/MM/YYYY'),
      productUsedStatus: isProduced(date) ? 'Kullanıldı' : 'Blokeli',
    }));
    return {
      ...accepted,
      numberOfRemainingChanged: schedule.changesLeft,
      numberOfChanged: CHANGES_ALLOWED,
      regularReportDateDisplayBeanList: [{ packageUsingStatusInfoBean }],
    };
  });

  api.member<Wire.ReportDayRequest, Wire.RegularDateSimulateResponse>(Report.RegularDateSimulate, call => {
    const schedule = scheduleOf(call);
    if (!schedule) return NO_SCHEDULE;
    // The moved dates are only sent back, not stored, and no change is used up. That is why
    // `changesLeft` is not tested here, and a preview works even at 0.
    const dates = movedToDay(schedule, Number(call.body.newRegularReportDay));
    // The moved list is split by whether a date's report is already produced: those go out as old
    // dates, the rest as new.
    return {
      ...accepted,
      oldReportDates: dates.filter(isProduced).map(digitsOf),
      newReportDates: dates.filter(date => !isProduced(date)).map(digitsOf),
    };
  });

  api.member<Wire.ReportDayRequest, ApiResponseEnvelope>(Report.RegularReportDateUpdate, call => {
    const schedule = scheduleOf(call);
    if (!schedule) return NO_SCHEDULE;
    // Tested before anything is written. With one change left, the update succeeds and the counter
    // drops to 0, so the next one stops here with the dates intact.
    if (schedule.changesLeft === 0) return NO_CHANGES;
    schedule.dates = movedToDay(schedule, Number(call.body.newRegularReportDay));
    schedule.changesLeft--;
    return accepted;
  });
}

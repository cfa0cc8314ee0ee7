import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settingsReportSharingApprovals: BuiltInItem[] = [
  ['settings.reportsharingapprovals.commercialconsentrequired', 'Devam etmek için onay kutusunu işaretleyin.', 'Tick the box to go on.'],
  ['settings.reportsharingapprovals.leaveduration', 'İzin Süresi', 'Duration of the Permission'],
  ['settings.reportsharingapprovals.requestdate', 'Talep Tarihi', 'Request Date'],
  ['settings.reportsharingapprovals.requestingperson', 'Talep Eden Kişi', 'Requesting Person'],
  ['settings.reportsharingapprovals.sendingrequestcorporation', 'Talep Gönderilen Kurum', 'Requested Company'],
  ['settings.reportsharingapprovals.sendingrequestperson', 'Talep Gönderilen Kişi', 'Requested Person'],
];

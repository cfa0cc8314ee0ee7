/*
 * Holds the shortcuts of a person and of a company as plain data. The bars draw them in array
 * order, and the fields on each item decide what a press does.
 */
import type { IconName } from '@/components/Icon/Icon';
import type { ImageKey } from '@/components/Picture/Images';
import type { Destination } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';

/**
 * These keys also index the record of sheet refs, so a new one calls for a sheet there as well.
 */
export type PurchaseSheetKey = 'creditScore' | 'riskReport' | 'commercialRiskReport';

/** A shortcut opens a purchase sheet (`modalKey`), opens a `route`, or leaves the press to its bar's owner. */
export interface ShortcutItem {
  /**
   * The React key in the bars, so it must be unique within its list. The two lists may share one,
   * as they do with 'riskReport'.
   */
  id: string;
  title: string;
  iconName: IconName;
  iconKey?: ImageKey;
  /**
   * Takes precedence over the two fields below.
   */
  modalKey?: PurchaseSheetKey;
  route?: Destination;
  /**
   * Has an effect only in the company's bar, which passes a callback.
   */
  isHandlePress?: boolean;
}

export const SHORTCUT_LIST: ShortcutItem[] = [
  { id: 'creditScore', title: 'Kredi Notu Sorgula', iconName: 'analyticArrow', iconKey: 'g1', modalKey: 'creditScore' },
  { id: 'riskReport', title: 'Notlu Risk Raporu Al', iconName: 'documentPdf', iconKey: 'g2', modalKey: 'riskReport' },
  {
    id: 'packagesPurchase',
    title: 'Paket Satın Al',
    iconName: 'packages',
    iconKey: 'g3',
    route: { name: ScreenNames.Packages },
  },
  {
    id: 'pastReports',
    title: 'Geçmiş Raporlar',
    iconName: 'calendarIcon',
    iconKey: 'g4',
    route: { name: ScreenNames.PastReports },
  },
];

/**
 * The last item has neither sheet nor route: its press goes to the `onPres` of the company's bar.
 */
export const COMMERCIAL_SHORTCUT_LIST: ShortcutItem[] = [
  {
    id: 'riskReport',
    title: 'Risk Raporu Al',
    iconName: 'documentPdf',
    iconKey: 'shortcutMenu1',
    modalKey: 'commercialRiskReport',
  },
  {
    id: 'qrCodeReport',
    title: 'Karekodlu Çek Raporu Al',
    iconName: 'qrBarcode',
    iconKey: 'shortcutMenu2',
    route: { name: ScreenNames.QRCodeScanner, params: { transactionType: 'QR_REPORT_PURCHASE' } },
  },
  {
    id: 'packagesPurchase',
    title: 'Paket Satın Al',
    iconName: 'packages',
    iconKey: 'shortcutMenu3',
    route: { name: ScreenNames.Packages },
  },
  {
    id: 'pastReports',
    title: 'Geçmiş Raporlar',
    iconName: 'calendarIcon',
    iconKey: 'shortcutMenu4',
    isHandlePress: true,
  },
];

import type { UsageItem } from '@/features/reports/productPage/ReportUsageModal';

/** What a company's report contains. */
export const RISK_REPORT_TUTORIAL_USAGE: UsageItem[] = [
  {
    icon: 'calendarTheeDots',
    title: 'financialreports.mostcurrentlimitallocationdate.title',
    description:
      'Finansal kurumlarca şirketinizin mali durumunun değerlendirilerek tahsis edilen en güncel limit tarihinizi belirtir.',
  },
  {
    icon: 'calendarWithDots',
    title: 'financialreports.firstcreditusagedate.title',
    description: 'Finansal kurumlarca tahsis edilen en eski kredinin ilk defa kullandırıldığı tarihi ifade eder.',
  },
  {
    icon: 'calendarEdit',
    title: 'financialreports.lastcreditusagedate.title',
    description: 'Finansal kurumlarca tahsis edilen günümüze en yakın kredinin tarihidir.',
  },
  {
    icon: 'vuesax',
    title: 'financialreports.numofaccountsindelay.title',
    description: 'Firmanıza ait kredili ürün ve hizmetlerin güncel gecikmedeki hesap sayısını ifade eder.',
  },
  {
    icon: 'editPen',
    title: 'financialreports.totalloanbalanceunderfollowup.title',
    description: 'Finansal Kurumlarca takibe alınmış ticari kredi toplam bakiyesini göstermektedir.',
  },
  {
    icon: 'vuesaxGroup',
    title: 'financialreports.totaldebttransferredtoassetmngmtcmp.title',
    description:
      'Finansal Kurumlarca Varlık Yönetim Şirket(lerine) devredilmiş ticari kredi toplam bakiyesini göstermektedir.',
  },
];

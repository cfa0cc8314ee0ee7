import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const settingsInvoiceSettings: BuiltInItem[] = [
  ['settings.invoicesettings.financialtransactions.filter.reportpackagetype', 'Rapor / Paket Türü', 'Report / Package Type'],
  ['settings.invoicesettings.financialtransactions.filter.report.tab', 'Rapor', 'Report'],
  ['settings.invoicesettings.financialtransactions.filter.package.tab', 'Paket', 'Package'],
  ['settings.invoicesettings.financialtransactions.filter.datevalidation1', 'Başlangıç Tarih Formatı GG/AA/YYYY Şeklinde Olmalıdır.', 'The Start Date Must Be Written As DD/MM/YYYY.'],
  ['settings.invoicesettings.financialtransactions.filter.datevalidation2', 'Bitiş Tarih Formatı GG/AA/YYYY Şeklinde Olmalıdır.', 'The End Date Must Be Written As DD/MM/YYYY.'],
  ['settings.invoicesettings.financialtransactions.filter.datevalidation3', 'Başlangıç Tarihi Bitiş Tarihinden Büyük Olamaz.', 'The Start Date Cannot Be After The End Date.'],
  ['settings.invoicesettings.financialtransactions.filter.amountvalidation1', 'Minimum Tutar Maksimum Tutardan Fazla Olamaz.', 'The Minimum Amount Cannot Be More Than The Maximum.'],
  ['settings.invoicesettings.financialtransactions.filter.nodatavalidation', 'Finansal Hareketlerde Sonuç Bulunamadı', 'No Financial Transactions Were Found'],
  ['settings.invoicesettings.invoicepreferences.address', 'Adres', 'Address'],
  ['settings.invoicesettings.invoicepreferences.billingaddress', 'Fatura Adresi', 'Billing Address'],
  ['settings.invoicesettings.invoicepreferences.explanation.1', 'Satın alımlarınızın e-faturaları e-posta adresinize gönderilir.', 'The e-invoices for your purchases are sent to your e-mail address.'],
  ['settings.invoicesettings.invoicepreferences.explanation.2', 'Adres Kaydedildi', 'Address Saved'],
];

import { orderedItemsOf, plainValuesOf, type CmsContent, type ContentLanguage } from '../content/cmsContent';

export type Language = 'tr' | 'en';
export type Translate = (key: string, values?: Record<string, string | number | null | undefined>) => string;

export const DEFAULT_LANGUAGE: Language = 'tr';

/** They begin with the texts that no content holds, and only ever grow. */
const bundles: Record<Language, Map<string, string>> = {
  tr: new Map([
    ['welcome', 'Hoşgeldin'],
    ['MFA001', 'Güvenli giriş hizmetine şu anda ulaşılamıyor. Lütfen daha sonra tekrar deneyiniz.'],
    ['MFA002', 'Şifreniz 6 rakamdan oluşmalı ve ardışık rakamlar içermemelidir.'],
    ['MFA003', 'İşlemin süresi doldu. Lütfen yeniden giriş yapınız.'],
    ['page.comingsoon.title', 'Çok yakında'],
    ['page.comingsoon.message', 'Bu sayfa üzerinde çalışıyoruz.'],
    ['page.notloaded.title', 'Sayfa yüklenemedi'],
    ['page.notloaded.message', 'İnternet bağlantınızı kontrol edip tekrar deneyin.'],
    ['page.notloaded.retry', 'Tekrar Dene'],
    ['read.idle', 'Görüntülenecek bir kayıt yok.'],
    ['read.denied', 'Bu sayfayı görüntülemek için yetkiniz bulunmamaktadır.'],
    ['read.failed', 'Bilgiler şu anda görüntülenemiyor.'],
    ['register.confirmagain', 'Şifreniz kaydedildi. Üyeliğinizi tamamlamak için tekrar onaylayın.'],
    ['common.back.button', 'Geri'],
    ['pdf.title', 'PDF belgesi'],
    ['pdf.missing', 'Gösterilecek bir belge yok. Geri dönüp belgeyi yeniden açabilirsiniz.'],
    ['pdf.failed', 'Belge açılamadı.'],
    ['pdf.outside.message', 'Belgeniz hazır. Tarayıcınız PDF belgelerini sayfanın içinde göstermiyor.'],
    ['pdf.outside.button', 'Belgeyi Aç'],
    ['homepage.sheet.handle', 'Daha fazlasını göster'],
    ['onboarding.allow_notifications_prompt', 'Deneyiminizi özelleştirmek için bildirim izni verin.'],
    [
      'onboarding.notification_permission_benefit',
      'Bildirim izni vererek gelişmelerden ve fırsatlardan yararlanabilirsiniz.',
    ],
  ]),
  en: new Map([
    ['welcome', 'welcome'],
    ['MFA001', 'The secure login service cannot be reached right now. Please try again later.'],
    ['MFA002', 'Your password must have 6 digits and no consecutive ones.'],
    ['MFA003', 'This step has timed out. Please log in again.'],
    ['page.comingsoon.title', 'Coming soon'],
    ['page.comingsoon.message', 'We are working on this page.'],
    ['page.notloaded.title', 'The page could not be loaded'],
    ['page.notloaded.message', 'Check your internet connection and try again.'],
    ['page.notloaded.retry', 'Try Again'],
    ['read.idle', 'There is no record to show.'],
    ['read.denied', 'You are not authorised to view this page.'],
    ['read.failed', 'This information cannot be shown right now.'],
    ['register.confirmagain', 'Your password is saved. Confirm again to complete your membership.'],
    ['common.back.button', 'Back'],
    ['pdf.title', 'PDF document'],
    ['pdf.missing', 'There is no document to show. Go back and open it again.'],
    ['pdf.failed', 'The document could not be opened.'],
    ['pdf.outside.message', 'Your document is ready. Your browser does not show PDF documents inside a page.'],
    ['pdf.outside.button', 'Open Document'],
    ['homepage.sheet.handle', 'Show more'],
    ['onboarding.allow_notifications_prompt', 'Allow notification permission to customize your experience'],
    [
      'onboarding.notification_permission_benefit',
      'By allowing notification permission, you can stay updated and take andvantage of the opportunities.',
    ],
  ]),
};

let language: Language = DEFAULT_LANGUAGE;
let revision = 0;
const listeners = new Set<() => void>();

function announceChange() {
  revision += 1;
  for (const listener of listeners) listener();
}

/** A key is taken whole and comes back when no bundle holds it. A placeholder without a value stays in the text. */
export const t: Translate = (key, values) => {
  const text = bundles[language].get(key) ?? bundles.tr.get(key) ?? key;
  if (!values || !text) return text;
  return text.replace(/\{\{(\w+)\}\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) ? String(values[name] ?? '') : placeholder,
  );
};

export const contentLanguage = (): ContentLanguage => (language === 'tr' ? 'tr' : 'eng');

export const i18n = {
  t,
  get language() {
    return language;
  },
  /** Rises whenever `t` may answer differently. */
  get revision() {
    return revision;
  },
  changeLanguage(code: Language) {
    if (code === language) return;
    language = code;
    announceChange();
  },
  addContent(content: CmsContent) {
    for (const group of Object.values(content)) {
      for (const [key, { tr, eng }] of orderedItemsOf(group)) {
        if (tr != null) bundles.tr.set(key, String(tr));
        if (eng != null) bundles.en.set(key, String(eng));
      }
      for (const [key, text] of plainValuesOf(group)) {
        bundles.tr.set(key, text);
        bundles.en.set(key, text);
      }
    }
    announceChange();
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};

import type { BuiltInItem } from '../cmsContent';

// prettier-ignore
export const forceUpdate: BuiltInItem[] = [
  ['forceupdate.minorupdate.title', 'Daha Hızlı,  Daha Güçlü, Daha İyi  🚀', 'Faster,  Stronger,  Better  🚀', { imageTr: 'storage/notices/minorUpdate.svg', imageEng: 'storage/notices/minorUpdate.svg' }],
  ['forceupdate.minorupdate.text', 'Yeni özellikler ve iyileştirmeler hazır', 'New features and improvements are ready'],
  ['forceupdate.minorupdate.1', 'Performans iyileştirmeleri yapıldı.', 'Performance has been improved.'],
  ['forceupdate.minorupdate.2', 'Bütçe metre takip özelliği eklendi.', 'The budget meter has been added.'],
  ['forceupdate.minorupdate.3', 'E-posta doğrulama akışları yenilendi.', 'E-mail verification has been renewed.'],
];

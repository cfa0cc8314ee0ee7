import { LINKING_SCREENS } from '@/navigation/links/linkTables';

/** Every path that a link can open, with a 1 for what it must name. */
export const LINK_PATHS = Object.keys(LINKING_SCREENS).map(pattern =>
  pattern.replace(/\/:\w+\?$/, '').replace(/:\w+$/, '1'),
);

const BROKEN = /Sayfa yüklenemedi|\b(undefined|null|NaN)\b|Invalid Date|\[object |\{\{/g;
const FAILED = /Tekrar Dene\b|hata oluştu|(görüntülen|gösteril)emiyor|Veri Alınamadı/gi;
/** Words joined by points, which are no part of an address. */
const RAW_KEY = /(?<![\w@./-])(?!www\.)[a-z]{3,}(\.[a-z_\d]{2,})+(?![\w@-]|\.\w)(?<!\.(example|com|tr))/g;

/** What no member should ever read on a page. */
export const brokenWordsIn = (text: string) => [BROKEN, FAILED, RAW_KEY].flatMap(words => text.match(words) ?? []);

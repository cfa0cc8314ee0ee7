import type { OrderedItem } from '@/services/content/getOrderedItems';
import { monthIndexOf } from '@/services/format/dates';
import { storageUri } from '@/services/pictureUris';

export interface Campaign {
  title: string;
  /** The place among its group's campaigns in the content, which alone tells those of one slug apart. */
  index: number;
  spot: string;
  /** HTML, like `conditions`. */
  content: string;
  conditions: string;
  imgUrl: string;
  coverImgUrl: string;
  /** "31 Mart 2026", or "-" for a campaign that never ends. */
  endDate: string;
  active: boolean;
  slug: string;
  /** What it offers: a single product, a package, or neither. */
  type: 'Solo' | 'Paket' | 'Genel';
  key: string;
}

/** Midnight at the start of a campaign's last day. */
function readLastDay(text = ''): number | undefined {
  const [day = '', monthName = '', year = '', ...rest] = text.split(' ');
  const month = monthIndexOf(monthName);
  const time = new Date(parseInt(year, 10), month, parseInt(day, 10)).getTime();
  return rest.length > 0 || month < 0 || Number.isNaN(time) ? undefined : time;
}

function typeOf(link = ''): Campaign['type'] {
  const path = link.replace(/^https?:\/{1,2}/i, '').replace(/^\//, '');
  const firstSegment = path.trim().split(/[/?#]/)[0]?.toLowerCase();
  if (firstSegment === 'solo') return 'Solo';
  return firstSegment === 'paket' ? 'Paket' : 'Genel';
}

function toCampaign({ key, title, desc, detail, terms, image, link, date }: OrderedItem, index: number, today: Date) {
  const lastDay = readLastDay(date);
  const imgUrl = image ? storageUri(image) : '';
  const campaign: Campaign = {
    title: title ?? '',
    index,
    spot: desc ?? '',
    content: detail ?? '',
    conditions: terms ?? '',
    imgUrl,
    coverImgUrl: imgUrl,
    endDate: date && lastDay !== undefined ? date : '-',
    active: lastDay === undefined || lastDay >= new Date(today).setHours(0, 0, 0, 0),
    slug: key.slice(key.lastIndexOf('.') + 1),
    type: typeOf(link),
    key,
  };
  return { campaign, rank: lastDay ?? Number.MIN_SAFE_INTEGER };
}

/** The campaigns of a content group: the running ones first, each half by its last day. */
export function readCampaigns(items: OrderedItem[], today: Date): Campaign[] {
  return items
    .filter(({ key }) => key.startsWith('campaigns') && key !== 'campaigns.title')
    .map((item, index) => toCampaign(item, index, today))
    .sort((a, b) => Number(b.campaign.active) - Number(a.campaign.active) || a.rank - b.rank)
    .map(({ campaign }) => campaign);
}

import type { ReactNode } from 'react';

import type { AppTranslation } from '@/services/translations/useAppTranslation';

export interface FollowUsItem {
  /** Its content key. */
  id: string;
  title: string;
  image?: string;
  url?: string;
  /** The address within the network's own application, which is tried first. */
  appScheme?: string;
  /** Runs in place of opening an address. */
  onPress?: () => void;
  /** Is drawn in place of the image. */
  renderIcon?: () => ReactNode;
}

export type FollowUsId = string | number;
type Texts = Pick<AppTranslation, 't' | 'c'>;

export const FOLLOW_US_PREFIX = 'helpcontactus.followus.icon';
const MOST_ENTRIES = 24;

const getIndexFromKey = (key: string) => Number(/\d+$/.exec(key)?.[0]);

/** 2, "2" and "facebook.2" all name the second entry. */
function ensureFullKey(raw: FollowUsId, prefix: string) {
  const text = String(raw).trim();
  if (/^\d+$/.test(text)) return `${prefix}.${text}`;
  const index = getIndexFromKey(text);
  return Number.isNaN(index) || text.startsWith(`${prefix}.`) ? text : `${prefix}.${index}`;
}

function buildFollowUsItemsFromIds(ids: FollowUsId[], prefix: string, { t, c }: Texts): FollowUsItem[] {
  return ids
    .map(id => ensureFullKey(id, prefix))
    .filter(key => Number.isFinite(getIndexFromKey(key)))
    .sort((a, b) => getIndexFromKey(a) - getIndexFromKey(b))
    .map(id => {
      const { image, link, appScheme } = c(id);
      return { id, title: t(id), image, url: link, appScheme };
    });
}

function normalizeItems(items: FollowUsId[] | FollowUsItem[], prefix: string, texts: Texts) {
  return items.every(item => typeof item === 'object') ? items : buildFollowUsItemsFromIds(items, prefix, texts);
}

/** The given items, the named entries, or else all that the content holds, by their numbers. */
export function followUsItems(items: FollowUsId[] | FollowUsItem[], prefix: string, texts: Texts): FollowUsItem[] {
  const named = normalizeItems(items, prefix, texts);
  if (named.length > 0) return named;

  const isHeld = (key: string) => texts.c(key).image || texts.c(key).url || ![key, ''].includes(texts.t(key));
  const keys = Array.from({ length: MOST_ENTRIES }, (_, index) => `${prefix}.${index + 1}`);
  return buildFollowUsItemsFromIds(keys.filter(isHeld), prefix, texts);
}

/** How many icons stand in each row. None stands alone under others. */
export function splitRows(count: number): number[] {
  if (count <= 0) return [];
  if (count <= 5) return [count];
  if (count <= 9) return [Math.ceil(count / 2), Math.floor(count / 2)];
  const tail = [[], [3, 2], [2], [3]][count % 4] ?? [];
  const inTail = tail.reduce((sum, size) => sum + size, 0);
  return [...Array<number>((count - inTail) / 4).fill(4), ...tail];
}

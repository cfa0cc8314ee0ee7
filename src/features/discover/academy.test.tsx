/*
 * Checks the academy from the sorting of its articles up to the pages a member walks through. The
 * first test calls `listArticles` directly; the others start the navigator from a link and press
 * what is on the screen. Tests that need unusual content provide it before the navigator is
 * rendered, so the first render already reads it.
 */
import { screen } from '@testing-library/react-native';

import { navigate } from '@/navigation/navigationService';
import { provideBuiltInContent } from '@/services/content/currentContent';
import { i18n } from '@/services/translations/i18n';
import { SERVED_CONTENT } from '@backend/world/content';
import { press, pressText } from '@test/memberSteps';
import { openLink, renderNavigator, move } from '@test/renderNavigator';

import { listArticles } from './academyArticles';

/**
 * Only a, c and d can be read. The others count as 0: b names a day that 2025 lacks, e has a
 * one-digit day, f a month in small letters, and g no date.
 */
const ARTICLES = Object.entries({
  a: '28 Şubat 2025',
  b: '29 Şubat 2025',
  c: '01 March 2025',
  d: '28 February 2025',
  e: '1 Mart 2026',
  f: '01 mart 2026',
  g: undefined,
}).map(([key, date], index) => ({ key, date, index }));

// Each row holds a filter key, a sort key and the expected article keys in order. a and d share a
// day and stay in that order both ways, as do the unreadable b, e, f and g.
it.each([
  ['all', '0', 'cadbefg'],
  ['all', '1', 'befgadc'],
  ['d', '0', 'd'],
  ['x', '0', ''],
])('lists the articles of %s in order %s, with unreadable dates as the oldest', (filterKey, sortKey, keys) => {
  expect(listArticles(ARTICLES, filterKey, sortKey).map(({ key }) => key)).toEqual(keys.split(''));
});

/**
 * A function, so that each call finds the row now on the screen after a filter or sort.
 */
const firstRow = () => screen.getByTestId('veltora_academy_content_card_inlineVeltoraAcademyCard0');

async function choose(sheet: 'filter' | 'sort', option: string) {
  await press(`veltora_academy_content_btn_${sheet}`);
  await pressText(option);
}

it('opens the list on a category, and keeps filter and order apart', async () => {
  await renderNavigator({ link: 'academy' });
  await pressText('Kredi Kartı');
  await screen.findByText('1 içerik gösteriliyor');

  await choose('sort', 'Tarihe Göre En Eski');
  expect(firstRow()).toHaveTextContent(/Kredi Kartı Limiti/);
  expect(screen.getByTestId('filter_mark')).toBeVisible();

  await choose('filter', 'Hepsi');
  await screen.findByText('4 içerik gösteriliyor');
  expect(firstRow()).toHaveTextContent(/Kredi Notu Nedir/);
  expect(screen.queryByTestId('filter_mark')).toBeNull();
});

it('lists everything for a category that only the home has', async () => {
  provideBuiltInContent({ ...SERVED_CONTENT, 'veltoraacademy.content.filter.categories': {} });
  await renderNavigator({ link: 'academy' });
  await pressText('Kredi Kartı');
  await screen.findByText('4 içerik gösteriliyor');
});

// Both articles have the key `q1`, so only the index that goes along with the press can lead to
// the second. The link carries the key alone.
it('opens the article that was pressed, though another has its key, and by a link the first', async () => {
  const orderedItems = ['Bir', 'İki'].map(tr => ({ q1: { tr, detailTr: `${tr}. yazı` } }));
  provideBuiltInContent({ ...SERVED_CONTENT, 'veltoraacademy.contents': { orderedItems } });
  await renderNavigator({ link: 'academy-content' });
  await pressText('İki');
  await screen.findByText('İki. yazı');

  await openLink('academy/q1');
  await screen.findByText('Bir. yazı');
});

it('shows an article in the present language, and says so when there is none', async () => {
  await renderNavigator({ link: 'academy/veltoraacademy.contents.q3' });
  await screen.findByText('1. Hepsini yazın');
  await move(() => i18n.changeLanguage('en'));
  await screen.findByText('1. Write them all down');

  // Without params there is no key to match, so the lookup ends with no article.
  await move(() => navigate('VeltoraAcademyDetail'));
  await screen.findByText('This article was not found.');
});

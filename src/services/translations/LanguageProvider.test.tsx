/*
 * Tests the lookup in i18n and the way new content reaches a drawn view. The second test puts
 * content into storage, mounts LanguageProvider, then replaces the content in storage and store
 * and switches to English. Texts prints one key through c and three through t, so a single string
 * shows which lookup still knows a text.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { setContent } from '@/store/contentSection';
import { renderScreen } from '@test/renderScreen';

import { clearFlatMapCache } from '../content/currentContent';
import { storageService } from '../storageService';
import { i18n, t } from './i18n';
import { LanguageProvider, useLanguage } from './LanguageProvider';
import { useAppTranslation } from './useAppTranslation';

// Without values the placeholders stay. A count of 0 is still printed, since only null and
// undefined become empty. In the last row the inserted "{{value}}" is not filled again, and "$&"
// stays literal because replace gets a function.
it.each([
  ['Kayıt bulunamadı. Saat: 10', undefined, 'Kayıt bulunamadı. Saat: 10'],
  ['left', undefined, '{{count}} rapor, {{value}}'],
  ['left', { count: 0 }, '0 rapor, {{value}}'],
  ['left', { count: '{{value}}', value: '<b>$&</b>' }, '{{value}} rapor, <b>$&</b>'],
])('translates %s with %j', (key, values, text) => {
  i18n.addContent({ group: { item: { left: '{{count}} rapor, {{value}}' } } });
  expect(t(key, values)).toBe(text);
});

function Texts() {
  const { t, c } = useAppTranslation();
  const { changeLanguage } = useLanguage();
  return <Text onPress={() => changeLanguage('en')}>{[t('old'), c('old').value, t('new'), t('half')].join('|')}</Text>;
}

it('keeps the texts of earlier content for t alone, and falls back from English to Turkish', async () => {
  storageService.setVersionedItem('content', 1, { group: { orderedItems: [{ old: { tr: 'Eski', eng: 'Old' } }] } });
  const { store } = renderScreen(
    <LanguageProvider>
      <Texts />
    </LanguageProvider>,
  );
  // No bundle holds "new" or "half" yet, so t gives the keys back.
  await screen.findByText('Eski|Eski|new|half');

  const data = {
    group: { orderedItems: [{ new: { tr: 'Yeni', eng: 'New' } }] },
    other: { orderedItems: [{ half: { tr: 'Yarım' } }] },
  };
  storageService.setVersionedItem('content', 2, data);
  await act(async () => {
    store.dispatch(setContent({ version: '2', data }));
    // The provider calls addContent from a promise callback, hence after this line, so its
    // announcement finds the cache already empty.
    clearFlatMapCache();
  });
  // Bundles keep "old", while c reads the new flat map and yields nothing, which join prints as an
  // empty part.
  fireEvent.press(await screen.findByText('Eski||Yeni|Yarım'));

  expect(screen.getByText('Old||New|Yarım')).toBeTruthy();
  expect(storageService.getStringItem('appLanguage')).toBe('en');
});

/*
 * Opens the success page in a real navigator and checks its texts, its picture and where its
 * buttons lead. openPage moves there by name, part finds an element by the end of its identifier,
 * and openRoutes tells which page is on top afterwards.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { config } from '@/config';
import { navigate } from '@/navigation/navigationService';
import { move, openRoutes, renderNavigator } from '@test/renderNavigator';

import type { GenericSuccessParams } from './genericSuccessRoutes';

async function openPage(params: GenericSuccessParams) {
  await renderNavigator();
  await move(() => navigate('GenericSuccess', params));
}
const part = (name: string) => screen.getByTestId(`generic_success_text_GenericSuccess${name}`);

it('shows content by key, other texts as they are, and a remote drawing before an icon', async () => {
  await openPage({
    title: 'common.requestfailed',
    description: 'Çok Yakında!',
    iconName: 'comingSoon',
    remoteSvgUrl: 'a.svg',
  });
  expect(part('Title')).toHaveTextContent('İşleminiz Başarısız');
  expect(part('Description')).toHaveTextContent('Çok Yakında!');
  expect(screen.getAllByTestId('remotePicture', { includeHiddenElements: true }).at(-1)).toHaveProp('source', {
    uri: `${config.OBJECT_STORAGE_API_BASE_URL}a.svg`,
  });
  expect(screen.queryByRole('button')).toBeNull();
});

// An onPress replaces the action even when it does nothing, so the second case stays on the page.
// The last stays too, because navigate has no screenName to go to.
it.each<[GenericSuccessParams['secondaryButton'], string]>([
  [{ action: 'goBack' }, 'BottomNavigation'],
  [{ action: 'goBack', onPress: () => {} }, 'GenericSuccess'],
  [{ action: 'navigate', screenName: 'CalculationTools' }, 'CalculationTools'],
  [{ action: 'navigate' }, 'GenericSuccess'],
])('follows the button %j to %s', async (secondaryButton, route) => {
  await openPage({ secondaryButton });
  await move(() => fireEvent.press(part('SecondaryButton')));
  expect(openRoutes()?.at(-1)).toBe(route);
});

it('tells nobody of a success because of a link', async () => {
  // The page can be opened by code alone: after the link, the start page is the only open route.
  await renderNavigator({ link: 'success?title=Kazandiniz' });
  expect(openRoutes()).toEqual(['BottomNavigation']);
});

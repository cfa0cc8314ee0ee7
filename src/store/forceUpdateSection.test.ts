/*
 * Follows an update request through showing, replacing, hiding and resetting, by calling the
 * reducer directly.
 */
import { forceUpdateReducer, hideForceUpdate, resetForceUpdate, showForceUpdate } from './forceUpdateSection';

it('keeps the latest request when it is hidden, and forgets it when it is reset', () => {
  const request = { title: 'Güncelleme', message: 'Yeni sürüm', link: 'https://store.example/2', code: 'M990' };
  // The empty link differs from the second request's, so the check after hiding proves that the
  // later request won.
  const first = forceUpdateReducer(undefined, showForceUpdate({ ...request, link: '' }));
  const shown = forceUpdateReducer(first, showForceUpdate(request));

  expect(forceUpdateReducer(shown, hideForceUpdate())).toEqual({ ...request, visible: false });
  expect(forceUpdateReducer(shown, resetForceUpdate())).toMatchObject({ visible: false, link: null });
});

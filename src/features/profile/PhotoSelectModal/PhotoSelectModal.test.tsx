/*
 * Tests changing, removing and shrinking the profile photo. Most cases open the sheet from the
 * Profile screen against a test backend and compare the store, the backend's requests and the
 * toasts. The listeners are tested on the hook alone, and the shrinking on compressImage with a
 * fake resize.
 */
import { act, screen, waitFor } from '@testing-library/react-native';

import { useSheet } from '@/components/BottomSheet/useSheet';
import { onToast } from '@/components/Toast/showToast';
import { getShownAlert } from '@/platform/alert/alert';
import { requestCameraPermission } from '@/platform/permissions/permissions';
import { photos } from '@/platform/photo/photos';
import { Endpoints } from '@/services/endpoints';
import { logout, setProfilePhoto } from '@/store/authSection';
import { refused } from '@backend/envelope';
import { connectBackend } from '@test/connectBackend';
import { press, pressText } from '@test/memberSteps';
import { renderController, renderScreen } from '@test/renderScreen';

import { Profile } from '../Profile/Profile';
import { compressImage } from './compressImage';
import { usePhotoSelect } from './usePhotoSelect';

/**
 * Written out rather than imported, so a changed limit in compressImage makes the shrinking cases
 * fail.
 */
const LIMIT = 2_097_152;

/**
 * The store starts with a photo, without which the sheet would have no row for removing it. The
 * returned photo function reads the store anew at each call.
 */
async function openSheet() {
  const backend = await connectBackend();
  const { store } = renderScreen(<Profile />, { loggedIn: { backend }, actions: [setProfilePhoto('b2xk')] });
  await press('profile_btn_profilePhoto');
  return { backend, store, photo: () => store.getState().auth.profilePhoto };
}

const sheetGone = () => waitFor(() => expect(screen.queryByText('Galeriden Seç')).not.toBeOnTheScreen());

// The last column is the photo expected after success: the new one after a choice, undefined after
// a removal.
it.each([
  ['Galeriden Seç', Endpoints.ProfilePhoto.Save, 'cGhvdG8='],
  ['Fotoğrafı Kaldır', Endpoints.ProfilePhoto.Delete, undefined],
])('changes the photo by "%s" only when the server agrees', async (way, path, next) => {
  const toast = jest.fn();
  const stop = onToast(toast);
  const { backend, photo } = await openSheet();
  backend.answer(path, refused('E100', 'Olmadı'));
  await pressText(way);
  await sheetGone();
  stop();
  expect(toast).toHaveBeenCalledWith({ type: 'error', text1: 'Olmadı' });
  // A refusal closes the sheet too, but must leave the old photo in place.
  expect(photo()).toBe('b2xk');

  backend.restore(path);
  await press('profile_btn_profilePhoto');
  await pressText(way);
  await sheetGone();
  // The store and the backend's member must both have changed.
  expect([photo(), backend.world.members[0]?.photo]).toEqual([next, next]);
});

it('tells its host of a change that the server has agreed to', async () => {
  const [onSelect, onDelete] = [jest.fn(), jest.fn()];
  const backend = await connectBackend();
  // The hook runs without the modal, so the listeners can be passed in directly.
  const useSelect = () => usePhotoSelect(useSheet(), { onSelect, onDelete });
  const { result } = renderController(useSelect, { loggedIn: { backend } });
  backend.answer(Endpoints.ProfilePhoto.Delete, refused('E100', 'Olmadı'));
  await act(() => result.current.choose('gallery'));
  await act(() => result.current.deleteProfilePhoto());
  // The accepted upload has told onSelect once with the photo; the refused removal has not told
  // onDelete.
  expect([onSelect.mock.calls, onDelete.mock.calls]).toEqual([[['cGhvdG8=']], []]);

  backend.restore(Endpoints.ProfilePhoto.Delete);
  await act(() => result.current.deleteProfilePhoto());
  expect(onDelete).toHaveBeenCalledTimes(1);
});

it('stays after a cancelled choice, and offers the settings only where the system did not ask', async () => {
  const { backend } = await openSheet();
  // An undefined image stands for a cancelled choice.
  jest.mocked(photos.pick).mockResolvedValueOnce(undefined);
  await pressText('Galeriden Seç');

  // Blocked by the answer just given: the system did ask, so no alert may follow.
  jest
    .mocked(requestCameraPermission)
    .mockResolvedValueOnce({ granted: false, blocked: true, wasAlreadyBlocked: false });
  await pressText('Fotoğraf Çek');
  expect(getShownAlert()).toBeUndefined();

  // Blocked before the request: the system showed no question, so the alert is the way on.
  jest
    .mocked(requestCameraPermission)
    .mockResolvedValueOnce({ granted: false, blocked: true, wasAlreadyBlocked: true });
  await pressText('Fotoğraf Çek');
  expect(getShownAlert()?.title).toBe('İzin Gerekli');
  expect(screen.getByText('Galeriden Seç')).toBeOnTheScreen();
  expect(backend.requests(Endpoints.ProfilePhoto.Save)).toEqual([]);
});

it('sends no photo that was picked in a session which has ended', async () => {
  const { backend, store } = await openSheet();
  // Logs out while the picker is open, so the session number differs from the one choose has
  // noted. choose then returns before compressing or sending the image.
  jest.mocked(photos.pick).mockImplementationOnce(async () => {
    store.dispatch(logout());
    return { path: 'bGF0ZQ==', width: 400, height: 400 };
  });
  await pressText('Galeriden Seç');
  await sheetGone();
  expect(backend.requests(Endpoints.ProfilePhoto.Save)).toEqual([]);
});

// With 0 passes the first file has exactly the limit and is accepted as it is. With 8 the seven
// qualities run out first, which gives the error text.
it.each([
  [0, 'p'],
  [2, 'p 400x300@80 400x300@70'],
  [8, 'Görsel 2MB altına düşürülemiyor.'],
])('shrinks a photo that needs %i passes, each from the last', async (passes, outcome) => {
  jest
    .mocked(photos.resize)
    .mockImplementation(async (path, box, quality) => `${path} ${box.width}x${box.height}@${quality}`);
  // Each resize adds one word to the path, so the word count is 1 plus the resizes done. For 2
  // passes, "p" has 1 word and is too large; after two resizes there are 3 words, and the size
  // drops to the limit.
  jest.mocked(photos.sizeOf).mockImplementation(async path => (path.split(' ').length > passes ? LIMIT : LIMIT + 1));
  // The 1200 by 300 photo gets a box of 400 by 300, as each side is capped by itself. The catch
  // turns an error into its text, so one comparison serves all rows.
  const path = await compressImage({ path: 'p', width: 1200, height: 300 }).catch((error: Error) => error.message);
  expect(path).toBe(outcome);
});

/*
 * Checks the share button through mocked share functions: a press must hand over the right file or
 * link, or nothing at all. The cases go through `pressShare`, which returns the store so that a
 * test can log out afterwards.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';

import { deleteSharedFiles, shareLink, sharePdf } from '@/platform/share/shareFile';
import { logout } from '@/store/authSection';
import { renderScreen } from '@test/renderScreen';

import { ShareButton } from './ShareButton';

function pressShare(props: Omit<ComponentProps<typeof ShareButton>, 'screen'>) {
  const { store } = renderScreen(<ShareButton screen="Viewer" {...props} />);
  fireEvent.press(screen.getByTestId('Viewer_share_button'));
  return store;
}

// Clears recorded calls but keeps the mocks' implementations. Without it, the calls of earlier
// cases would break the `not.toHaveBeenCalled` checks.
beforeEach(() => jest.clearAllMocks());

// A missing name falls back to the default. In the second name both slashes become dashes while
// the dots stay.
it.each([
  [undefined, 'Veltora.pdf'],
  ['../Üyelik/Sözleşme.pdf', '..-Üyelik-Sözleşme.pdf'],
])('shares the document named %p as %p, and deletes it when the session ends', (fileName, written) => {
  const store = pressShare({ type: 'pdf', data: 'JVBERg==', fileName });
  expect(sharePdf).toHaveBeenCalledWith({ base64: 'JVBERg==', fileName: written, title: '  Veltora Risk Raporu' });

  act(() => void store.dispatch(logout()));
  expect(deleteSharedFiles).toHaveBeenCalled();
});

it('shares nothing before the document has arrived', () => {
  pressShare({ type: 'pdf' });
  expect(sharePdf).not.toHaveBeenCalled();
  expect(shareLink).not.toHaveBeenCalled();
});

it('shares a link for any other kind', () => {
  // Without a `type` the link branch runs, filling in an empty `url` and the default title.
  pressShare({ shareOptions: { message: 'Bak' } });
  expect(shareLink).toHaveBeenCalledWith({ url: '', title: '  Veltora', message: 'Bak' });
});

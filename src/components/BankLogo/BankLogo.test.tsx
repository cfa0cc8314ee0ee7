/*
 * Covers the ways in which a bank's name replaces its logo: no address, a failed fetch, and a
 * picture that breaks while being drawn. Outcomes are cached at module level and outlast a test,
 * so the tests that fetch use different addresses.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'react-native';

import { bankLogoUri, eftLogoUri } from '@/services/pictureUris';
import { renderScreen } from '@test/renderScreen';

import { BankLogo } from './BankLogo';

const NAME = 'Poyraz Bank';

/**
 * The mock has to be in place before rendering, because mounting starts the fetch. `mockReset`
 * drops the calls counted by an earlier test.
 */
function showLogo(uri: string | undefined, fetched: () => Promise<boolean>) {
  const prefetch = jest.spyOn(Image, 'prefetch').mockReset().mockImplementation(fetched);
  renderScreen(<BankLogo uri={uri} name={NAME} />);
  return prefetch;
}

it('names a bank without a code at once, and asks for nothing', () => {
  const prefetch = showLogo(eftLogoUri(''), async () => true);
  expect(screen.getByText(NAME)).toBeTruthy();
  expect(prefetch).not.toHaveBeenCalled();
});

it('names a bank whose logo cannot be fetched, and does not ask again on the next page', async () => {
  const prefetch = showLogo(bankLogoUri('1'), () => Promise.reject(new Error('404')));
  await screen.findByText(NAME);
  screen.unmount();

  renderScreen(<BankLogo uri={bankLogoUri('1')} name={NAME} variant="page" />);
  // Read without waiting: the remembered failure must give the name at the first drawing.
  expect(screen.getByText(NAME)).toBeTruthy();
  await screen.findByText(NAME);
  expect(prefetch).toHaveBeenCalledTimes(1);
});

it('draws the logo, and the name when the picture turns out to be broken', async () => {
  const prefetch = showLogo(eftLogoUri('0046'), async () => true);
  const logo = await screen.findByTestId('bankLogo');
  // The code '0046' is padded to five digits in the file name.
  expect(prefetch).toHaveBeenCalledWith(expect.stringMatching(/\/00046\.png$/));

  // The prefetch succeeded here, so this failure arrives through the image's own `onError`.
  fireEvent(logo, 'error');
  expect(screen.getByText(NAME)).toBeTruthy();
});

/*
 * Checks which picture, buttons and icon colour `InfoBox` settles on from its props.
 */
import { render, screen } from '@testing-library/react-native';

import { config } from '@/config';

import { Icon } from '../Icon/Icon';
import { RemoteSvg } from '../RemoteSvg/RemoteSvg';
import { InfoBox } from './InfoBox';

it('shows a picture from the object storage without an icon, and a second button only with a title', () => {
  // The empty second title must give no button, not a blank one.
  render(<InfoBox iconUri="icons/info.svg" buttonTitle="Tamam" textButtonTitle="" />);
  expect(screen.UNSAFE_getByType(RemoteSvg).props.uri).toBe(`${config.OBJECT_STORAGE_API_BASE_URL}icons/info.svg`);
  expect(screen.getAllByRole('button').map(button => button.props.testID)).toEqual(['global_text_infoButton']);
});

// No `iconColor` is passed, so each row sets the default `primary` against the disc: too close to
// the first two, which turns the icon white, and clear enough on `body600` to keep its own colour.
it.each([
  ['primary', 'secondaryText'],
  ['error', 'secondaryText'],
  ['body600', undefined],
])('keeps its icon visible on a disc in %s', (backgroundColor, tintColor) => {
  render(<InfoBox iconName="info" backgroundColor={backgroundColor} />);
  expect(screen.UNSAFE_getByType(Icon).props.tintColor).toBe(tintColor);
});

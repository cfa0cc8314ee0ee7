import { SvgCssUri } from 'react-native-svg/css';

import { log } from '../log/log';

const logFailure = (failure: Error) => log.error('A remote picture could not be drawn:', failure);

/**
 * Fills its parent with a vector picture from the network, which a phone's image view cannot draw. Drawing programs
 * often put the colours in a style sheet, which the plain `SvgUri` leaves unread.
 */
export function RemotePicture({ uri, resizeMode = 'contain' }: { uri: string; resizeMode?: 'contain' | 'cover' }) {
  // The key keeps a late answer for the last address from replacing the picture.
  return (
    <SvgCssUri
      key={uri}
      uri={uri}
      width="100%"
      height="100%"
      {...(resizeMode === 'cover' && { preserveAspectRatio: 'xMidYMid slice' })}
      onError={logFailure}
    />
  );
}

/*
 * Draws the puzzle picture with its movable piece and, below it, the slider. Piece and thumb take
 * their shift from one animated offset and carry the same drag handlers, so dragging either moves
 * both. A release passes the offset and the elapsed time to the parent, whose new `status` locks
 * the slider and may lay a result over the picture.
 */
import { Animated, Image, View } from 'react-native';

import { Icon } from '@/components/Icon/Icon';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { CaptchaComponentIDs } from './CaptchaComponentIDs';
import { captchaComponentStyle, THUMB_SIZE } from './captchaComponentStyle';
import type { CaptchaFields, PuzzleStatus } from './useCaptcha';
import { usePuzzleSlider } from './usePuzzleSlider';

interface PuzzleProps {
  fields: CaptchaFields;
  status: PuzzleStatus;
  onRelease: (offset: number, milliseconds: number) => unknown;
}

const THUMB = CaptchaComponentIDs.thumb;
/**
 * The keys are the two statuses that show a result, and `styles` has entries of the same names.
 */
const RESULT_TEXTS = { solved: 'common.captchadirect.button', missed: 'common.captchagain.button' };

export function Puzzle({ fields, status, onRelease }: PuzzleProps) {
  const { t } = useAppTranslation();
  const styles = useThemedStyle(captchaComponentStyle);
  const { picture, piece, width, height, pieceWidth, pieceHeight, pieceTop } = fields;
  // The thumb stops at the picture's right edge: with a width of 300 and a thumb of 40 the offset
  // runs from 0 to 260.
  const { offset, dragProps, keyProps } = usePuzzleSlider({
    limit: width - THUMB_SIZE,
    isLocked: status !== 'waiting',
    onRelease,
  });
  // Piece, trail and thumb share this transform, which keeps them in step without a render for
  // each movement.
  const moved = { transform: [{ translateX: offset }] };

  // The trail is as wide as the picture but starts at `THUMB_SIZE - width`. For a width of 300 it
  // spans -260 to 40 at rest, so its right end lies under the thumb, and the groove clips what
  // sticks out.
  return (
    <>
      <View style={styles.picture}>
        <Image source={{ uri: picture }} style={{ width, height }} />
        <Animated.View style={[styles.piece, { top: pieceTop }, moved]} {...dragProps}>
          <Image source={{ uri: piece }} resizeMode="contain" style={{ width: pieceWidth, height: pieceHeight }} />
        </Animated.View>
        {(status === 'solved' || status === 'missed') && (
          <View style={[styles.result, styles[status]]} role="alert">
            <Text font="DMSansMedium" color="secondaryText" align="center" {...CaptchaComponentIDs.result}>
              {t(RESULT_TEXTS[status])}
            </Text>
          </View>
        )}
      </View>
      <View style={{ width }}>
        <View style={styles.groove}>
          <Animated.View style={[styles.trail, { width, left: THUMB_SIZE - width }, moved]} />
        </View>
        <Animated.View
          accessible
          role="slider"
          hitSlop={8}
          style={[styles.thumb, moved]}
          {...dragProps}
          {...keyProps}
          testID={THUMB.testID}
          aria-label={t('common.captcha.explanation')}
        >
          <Icon name="arrowRight" size={22} tintColor="secondaryText" />
        </Animated.View>
      </View>
    </>
  );
}

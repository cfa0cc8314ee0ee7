import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { clearError } from '@/store/errorSection';
import { useAppDispatch } from '@/store/hooks';

import { Button } from '../Button/Button';
import { ElementIDs } from '../elementIds/elementIds';
import { useScreenPart } from '../elementIds/useScreenPart';
import { Picture } from '../Picture/Picture';
import { canRetry, type Read } from '../screenHooks/useRead';
import { Text } from '../Text/Text';
import { useThemedStyle } from '../theme/useThemedStyle';
import { readStateStyle } from './readStateStyle';

export interface ReadStateProps {
  read: Read<unknown>;
  /** Holds the content's place while it loads. The application's overlay is the only spinner. */
  placeholder?: ReactNode;
  /** The screen's own sentences. `refused` stands in place of the server's. */
  texts?: { idle?: string; denied?: string; refused?: string; failed?: string };
  /** The way to where its record is chosen, on a page that was opened without one. */
  choice?: { title: string; onPress: () => unknown };
  /** For one card among others: without the picture. */
  compact?: boolean;
  /** On a coloured card's own ground, in white. */
  onColour?: boolean;
  /** The size of the card that it stands for, so that nothing around it moves. */
  style?: StyleProp<ViewStyle>;
}

/** Stands in the place of what is not ready, under the screen's own header. Draws nothing once it is. */
export function ReadState({ read, placeholder, texts, choice, compact, onColour, style }: ReadStateProps) {
  const styles = useThemedStyle(readStateStyle);
  const { t, c } = useAppTranslation();
  const screen = useScreenPart();
  const dispatch = useAppDispatch();

  if (read.kind === 'ready') return null;
  if (read.kind === 'loading') return placeholder;

  const usualTexts = {
    idle: t('read.idle'),
    denied: c('common.unauthorizedmessage').desc || t('read.denied'),
    refused: (read.kind === 'refused' && read.message) || t('read.failed'),
    failed: t('read.failed'),
  };

  /** The failure stands in the error section too, and would turn up over the form that the reply brings. */
  function retry() {
    dispatch(clearError());
    read.reload();
  }

  const button = canRetry(read) ? { title: t('page.notloaded.retry'), onPress: retry } : read.kind === 'idle' && choice;

  return (
    <View role={canRetry(read) ? 'alert' : undefined} style={[styles.card, onColour && styles.onColour, style]}>
      {!compact && <Picture name="noContent" style={styles.picture} />}
      <Text
        {...ElementIDs.text(screen, 'readState')}
        font="DMSansMedium"
        align="center"
        color={onColour ? 'secondaryText' : undefined}
        style={styles.sentence}
      >
        {texts?.[read.kind] ?? usualTexts[read.kind]}
      </Text>
      {button && (
        <Button
          {...ElementIDs.button(screen, 'readRetry')}
          variant={onColour ? 'inverseOutline' : 'outline'}
          size="md"
          {...button}
        />
      )}
    </View>
  );
}

/*
 * Styles the captcha card, its picture and its slider, partly from the theme and partly from fixed
 * sizes. `THUMB_SIZE` is shared with the code that works out how far the slider can travel, so
 * thumb, trail and limit change together. The names `solved` and `missed` must match the puzzle
 * statuses by which they are looked up.
 */
import { StyleSheet } from 'react-native';

import { LightColors } from '@/components/theme/colors';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';

/**
 * Kept out of `spacing`, so the number used for the slider's limit is the width that is drawn.
 * Half of it, 20, makes the thumb round.
 */
export const THUMB_SIZE = 40;

/**
 * `as const` keeps the literal types, which would widen to plain strings and no longer fit the
 * style types once spread.
 */
const centred = { alignItems: 'center', justifyContent: 'center' } as const;

/** A browser must not take the finger's movement for scrolling. */
const draggable = { cursor: 'pointer', touchAction: 'none' } as const;

/**
 * The backdrop is a layer of its own because its opacity would fade the card too if it sat on a
 * common parent. `piece` starts at left 0, the point from which the slider's offset is measured.
 */
export const captchaComponentStyle = (theme: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    screen: { flex: 1, ...centred },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: LightColors.bodyBlack, opacity: 0.7 },
    card: {
      padding: spacing(theme.spacing.md),
      gap: spacing(theme.spacing.md),
      borderRadius: theme.radius.md,
      borderWidth: 1,
      borderColor: theme.colors.borderColor,
      backgroundColor: theme.colors.card,
      userSelect: 'none',
    },
    topRow: { flexDirection: 'row', alignItems: 'center', gap: spacing(theme.spacing.md) },
    explanation: { flex: 1 },
    refresh: { width: 44, height: 44, borderRadius: 22, backgroundColor: theme.colors.body600, ...centred },
    picture: { overflow: 'hidden', borderRadius: theme.radius.sm },
    piece: { position: 'absolute', left: 0, ...draggable },
    result: { position: 'absolute', left: 0, right: 0, bottom: 0, padding: spacing(theme.spacing.sm) },
    solved: { backgroundColor: theme.colors.successDark },
    missed: { backgroundColor: theme.colors.error },
    groove: {
      ...StyleSheet.absoluteFill,
      overflow: 'hidden',
      borderRadius: THUMB_SIZE / 2,
      backgroundColor: theme.colors.body200,
    },
    trail: {
      position: 'absolute',
      height: THUMB_SIZE,
      borderRadius: THUMB_SIZE / 2,
      backgroundColor: theme.colors.primary,
      opacity: 0.2,
    },
    thumb: {
      width: THUMB_SIZE,
      height: THUMB_SIZE,
      borderRadius: THUMB_SIZE / 2,
      backgroundColor: theme.colors.primary,
      ...draggable,
      ...centred,
    },
    busyLayer: { ...StyleSheet.absoluteFill, ...centred },
  });

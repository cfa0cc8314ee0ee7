/*
 * Lays out a list of tips as pages that scroll sideways, with one heading and one button shared by
 * them. The page index is held by the parent: a scroll reports the nearest page through
 * `onPageSeen`, and `page` comes back as a prop that decides the button's label and action. The
 * button itself only scrolls, so the index moves on through the scroll events that follow and not
 * at the press.
 */
import { useRef } from 'react';
import { View, type ScrollView } from 'react-native';

import { Button } from '@/components/Button/Button';
import { IconDisc } from '@/components/IconDisc/IconDisc';
import { RemoteSvg } from '@/components/RemoteSvg/RemoteSvg';
import { SlidePager } from '@/components/SlidePager/SlidePager';
import { Text } from '@/components/Text/Text';
import { useResponsive } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { CreditNoteAdviceItem } from '@/features/reports/useFinancialFitTutorialCreditNoteData';
import { prefersReducedMotion } from '@/platform/motion/motion';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { FinancialFitTutorialIDs as IDs } from './FinancialFitTutorialIDs';
import { financialFitTutorialStyle } from './financialFitTutorialStyle';

interface TipPagesProps {
  tips: CreditNoteAdviceItem[];
  /** The one that is seen: it follows the scrolling, whatever has moved it. */
  page: number;
  /**
   * Called on scroll events, often several times with the same page, so the receiver must put up
   * with repeats. The page changes halfway: at a width of 390, an offset of 180 gives 0 and one of
   * 200 gives 1.
   */
  onPageSeen: (page: number) => void;
  onDone: () => void;
}

/** The heading and the button stand still, so that the keyboard never reaches a button on a page out of sight. */
export function TipPages({ tips, page, onPageSeen, onDone }: TipPagesProps) {
  const styles = useThemedStyle(financialFitTutorialStyle);
  const { t } = useAppTranslation();
  const { width } = useResponsive();
  const pager = useRef<ScrollView>(null);
  // With four tips, pages 0 to 2 scroll on and page 3 closes. An empty list gives a bound of -1,
  // so page 0 already counts as the last and the button closes.
  const isLast = page >= tips.length - 1;

  // The target is an offset, so from page 1 at a width of 390 it is 780. The pager's slides, the
  // tips and the division in `onScroll` must use this same `width`, or the button and the reported
  // page would disagree.
  const showNext = () => pager.current?.scrollTo({ x: (page + 1) * width, animated: !prefersReducedMotion() });

  return (
    <View style={styles.tips}>
      <Text
        {...IDs.tipsHeading}
        role="heading"
        font="SpaceGroteskSemiBold"
        variant="xl"
        align="center"
        style={styles.inset}
      >
        {t('financialfit.howimprovecreditscore.title')}
      </Text>
      <SlidePager
        ref={pager}
        slideWidth={width}
        testID={IDs.tipPages.testID}
        tabIndex={0}
        onScroll={({ nativeEvent }) => onPageSeen(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {tips.map((tip, index) => (
          <Tip key={index} {...tip} width={width} />
        ))}
      </SlidePager>
      <View style={styles.inset}>
        <Button
          {...IDs.nextTip}
          title={isLast ? t('common.close.button') : t('financialfit.howimprovecreditscore.next.button')}
          onPress={isLast ? onDone : showNext}
        />
      </View>
    </View>
  );
}

/**
 * The disc is drawn even when there is no image, so the title below keeps its place from tip to
 * tip.
 */
function Tip({ imageUrl, title, adviceList, width }: CreditNoteAdviceItem & { width: number }) {
  const styles = useThemedStyle(financialFitTutorialStyle);

  return (
    <View style={[styles.tipPage, { width }]}>
      <IconDisc size={96} color="body600" style={styles.banner}>
        {imageUrl ? <RemoteSvg uri={storageUri(imageUrl)} width={48} height={48} /> : null}
      </IconDisc>
      <Text {...IDs.tipTitle} font="SpaceGroteskSemiBold" variant="md">
        {title}
      </Text>
      {adviceList.map((advice, index) => (
        <View key={index} style={styles.bulletRow}>
          <View style={styles.bullet} />
          <Text {...IDs.tipAdvice(index)} style={[styles.fill, styles.line]}>
            {advice}
          </Text>
        </View>
      ))}
    </View>
  );
}

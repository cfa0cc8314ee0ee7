/*
 * Builds the element ids of a product page from its screen name. The result mixes finished ids
 * with functions, which are for elements whose name depends on a row or a part.
 */
import { ElementIDs } from '@/components/elementIds/elementIds';
import type { ScreenName } from '@/navigation/screenNames';

/** Both product pages name their elements alike: a fixed prefix, then the element's own name. */
export function productPageIds(screen: ScreenName) {
  // Keeps the screen in its closure, so callers give only the element's own name.
  const text = (name: string) => ElementIDs.text(screen, name);

  return {
    frame: {
      page: ElementIDs.container(screen, 'root'),
      introduction: text('intro_desc'),
      footer: ElementIDs.container(screen, 'bottom_bar_container'),
    },
    bottomButton: (name: string) => ElementIDs.button(screen, `bottom_btn_${name}`),
    gradientCard: ElementIDs.card(screen, 'gradient_card'),
    // The name 'min' gives an id for `gradient_text_min`.
    gradientCardText: (name: string) => text(`gradient_text_${name}`),
    legend: ElementIDs.container(screen, 'legend'),
    // Fits the `rowIds` of `IndexLegend` but ignores the key passed second. Row 0 gives
    // `legend_0`, `legend_title_0` and `legend_desc_0`, so ids follow the position and shift if
    // the ranges are reordered.
    legendItem: (row: number) => ({
      row: ElementIDs.card(screen, `legend_${row}`),
      title: text(`legend_title_${row}`),
      description: text(`legend_desc_${row}`),
    }),
    lineChart: ElementIDs.card(screen, 'linechart_card'),
    lineChartTitle: text('linechart_title_title'),
    lineChartDesc: text('linechart_desc_desc'),
    usageTitle: text('usage_title_title'),
    usageArea: ElementIDs.container(screen, 'usage_area_list'),
  };
}

/**
 * Derived from the function, so a new entry there is at once part of the type.
 */
export type ProductPageIds = ReturnType<typeof productPageIds>;

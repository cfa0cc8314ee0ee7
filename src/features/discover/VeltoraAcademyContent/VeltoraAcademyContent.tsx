/*
 * Shows the academy articles as a list that can be filtered by category and sorted. The route may
 * bring a starting filter, which the hook takes in, and the hook returns the articles to draw
 * along with the state of both option sheets. The row at the top opens the sheets, and a press on
 * a card opens its article.
 */
import { View, StyleSheet } from 'react-native';

import { FilterRow } from '@/components/FilterRow/FilterRow';
import { OptionSheet } from '@/components/FilterRow/OptionSheet';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import type { AppTheme } from '@/components/theme/themes';
import type { ResponsiveHelpers } from '@/components/theme/useResponsive';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import type { ScreenProps } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { openArticle } from '../openArticle';
import { InlineVeltoraAcademyCard } from '../parts/InlineVeltoraAcademyCard';
import { useVeltoraAcademyContent } from './useVeltoraAcademyContent';
import { VeltoraAcademyContentIDs as IDs } from './VeltoraAcademyContentIDs';

export function VeltoraAcademyContent({ route }: ScreenProps<'VeltoraAcademyContent'>) {
  const styles = useThemedStyle(veltoraAcademyContentStyle);
  const { t } = useAppTranslation();
  // A visit without route params is allowed and passes undefined as the filter key.
  const { articles, isFiltered, filter, sort } = useVeltoraAcademyContent(route.params?.filterKey);

  // The number in the top row is the length of the very list drawn below, so the two agree. Each
  // sheet is spread from the same object whose sheet.open its button calls, which is what joins
  // button and sheet. The sheets stand outside the padded page view, so its gap and padding do not
  // apply to them.
  return (
    <ScreenWrapper screenName={ScreenNames.VeltoraAcademyContent}>
      <View style={styles.page}>
        <FilterRow
          ground="secondaryBackground"
          period={{ iconName: 'info', text: t('veltoraacademy.contents.explanation.1', { value: articles.length }) }}
          filter={{ ids: IDs.buttons.filter, isMarked: isFiltered, onPress: () => filter.sheet.open() }}
          sort={{ ids: IDs.buttons.sort, onPress: () => sort.sheet.open() }}
        />
        {articles.map((article, index) => (
          <InlineVeltoraAcademyCard
            key={article.index}
            {...IDs.cards.inlineVeltoraAcademyCard(index)}
            title={article.title}
            description={article.desc}
            image={article.image && storageUri(article.image)}
            onPress={() => openArticle(article)}
          />
        ))}
      </View>
      <OptionSheet {...filter} id="academy_filter" title={t('veltoraacademy.categories.title')} snapPoints={['65%']} />
      <OptionSheet {...sort} id="academy_sort" title={t('common.sort')} snapPoints={['38%']} />
    </ScreenWrapper>
  );
}

/**
 * The gap of 12 separates the cards from each other and from the filter row alike.
 */
const veltoraAcademyContentStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    page: { gap: spacing(12), padding: spacing(24), paddingTop: spacing(8) },
  });

import { Animated, FlatList, StyleSheet } from 'react-native';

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

type Article = ReturnType<typeof useVeltoraAcademyContent>['articles'][number];

const AnimatedList = Animated.createAnimatedComponent(FlatList<Article>);

export function VeltoraAcademyContent({ route }: ScreenProps<'VeltoraAcademyContent'>) {
  const styles = useThemedStyle(veltoraAcademyContentStyle);
  const { t } = useAppTranslation();
  const { articles, isFiltered, filter, sort } = useVeltoraAcademyContent(route.params?.filterKey);

  const controls = (
    <FilterRow
      ground="secondaryBackground"
      period={{ iconName: 'info', text: t('veltoraacademy.contents.explanation.1', { value: articles.length }) }}
      filter={{ ids: IDs.buttons.filter, isMarked: isFiltered, onPress: () => filter.sheet.open() }}
      sort={{ ids: IDs.buttons.sort, onPress: () => sort.sheet.open() }}
    />
  );

  return (
    <ScreenWrapper screenName={ScreenNames.VeltoraAcademyContent}>
      {({ scrollHandler, scrollEventThrottle, paddingTop }) => (
        <>
          <AnimatedList
            data={articles}
            keyExtractor={({ key }, index) => `${key}-${index}`}
            ListHeaderComponent={controls}
            ListHeaderComponentStyle={styles.controls}
            renderItem={({ item: { key, title, desc, image }, index }) => (
              <InlineVeltoraAcademyCard
                {...IDs.cards.inlineVeltoraAcademyCard(index)}
                title={title}
                description={desc}
                image={image && storageUri(image)}
                onPress={() => openArticle(key)}
              />
            )}
            bounces={false}
            showsVerticalScrollIndicator={false}
            onScroll={scrollHandler}
            scrollEventThrottle={scrollEventThrottle}
            contentContainerStyle={[styles.list, { paddingTop }]}
          />
          <OptionSheet
            {...filter}
            id="academy_filter"
            title={t('veltoraacademy.categories.title')}
            snapPoints={['65%']}
          />
          <OptionSheet {...sort} id="academy_sort" title={t('common.sort')} snapPoints={['38%']} />
        </>
      )}
    </ScreenWrapper>
  );
}

const veltoraAcademyContentStyle = (_: AppTheme, { spacing }: ResponsiveHelpers) =>
  StyleSheet.create({
    list: { gap: spacing(12), paddingHorizontal: spacing(24), paddingBottom: spacing(24) },
    controls: { marginTop: spacing(8), marginBottom: spacing(4) },
  });

/*
 * Draws the academy's main screen: an introduction from the CMS, a grid of categories and the list
 * of articles. One hook supplies both lists, which are handed down to the two section components.
 * A category leads to the content screen with its key as the filter, the header above the articles
 * leads there too, and an article opens directly.
 */
import { View } from 'react-native';

import { Cover } from '@/components/Cover/Cover';
import { ScreenWrapper } from '@/components/ScreenWrapper/ScreenWrapper';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { TouchableOpacity } from '@/components/TouchableOpacity/TouchableOpacity';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { storageUri } from '@/services/pictureUris';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import type { AcademyCategory, AcademyContentItem } from '../academyArticles';
import { DiscoverIDs } from '../Discover/DiscoverIDs';
import { openArticle } from '../openArticle';
import { InlineVeltoraAcademyCard } from '../parts/InlineVeltoraAcademyCard';
import { SubHeader } from '../parts/SubHeader';
import { useVeltoraAcademyCms } from '../useVeltoraAcademyCms';
import { VeltoraAcademyIDs } from './VeltoraAcademyIDs';
import { veltoraAcademyStyle } from './veltoraAcademyStyle';

export function VeltoraAcademy() {
  const styles = useThemedStyle(veltoraAcademyStyle);
  const { t, c } = useAppTranslation();
  const { contents, contentCategories } = useVeltoraAcademyCms();
  // The lead text and the cover picture belong to the same CMS key, so they are read together.
  const { desc, image } = c('veltoraacademy.title');

  // The categories section is drawn even when its list is empty, while the articles section waits
  // for at least one article.
  return (
    <ScreenWrapper screenName={ScreenNames.VeltoraAcademy}>
      <View style={styles.page}>
        <Text variant="md" style={styles.lead}>
          {desc}
        </Text>
        <Cover uri={image && storageUri(image)} />
        <View style={styles.introduction}>
          <SectionHeader title={t('veltoraacademy.creditcard.title')} />
          <Text color="body500" style={styles.explanation}>
            {c('veltoraacademy.creditcard.title').desc}
          </Text>
        </View>
        <Categories categories={contentCategories} />
        {contents.length > 0 && <Articles articles={contents} />}
      </View>
    </ScreenWrapper>
  );
}

/**
 * Shows each category as a tile, two to a row.
 */
function Categories({ categories }: { categories: AcademyCategory[] }) {
  const styles = useThemedStyle(veltoraAcademyStyle);
  const { t } = useAppTranslation();

  // The position is part of the React key, so two categories with the same key stay distinct. The
  // padding sits on a plain outer view, which keeps the space between tiles out of the touch area.
  // The content screen receives the category's key as filterKey.
  return (
    <View style={styles.section}>
      <SubHeader text={t('veltoraacademy.categories.title')} />
      <View style={styles.grid}>
        {categories.map(({ key, title }, index) => (
          <View key={`${key}-${index}`} style={styles.cell}>
            <TouchableOpacity
              {...VeltoraAcademyIDs.cards.categoryCard(index)}
              onPress={() => navigate(ScreenNames.VeltoraAcademyContent, { filterKey: key })}
              style={styles.category}
            >
              <Text font="DMSansMedium" align="center">
                {title}
              </Text>
            </TouchableOpacity>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * Lists every article it is given and expects at least one, as the parent checks for that.
 */
function Articles({ articles }: { articles: AcademyContentItem[] }) {
  const styles = useThemedStyle(veltoraAcademyStyle);
  const { t } = useAppTranslation();

  // The see-all button reuses Discover's identifier, so it carries that screen's name here as
  // well. One leading slash is cut from the image path before the address is built: '/a/b.png'
  // becomes 'a/b.png', and a path without a slash stays as it is. Articles are keyed by their own
  // index, while identifiers follow the position in the list.
  return (
    <View style={styles.section}>
      <SubHeader
        {...DiscoverIDs.buttons.allVeltoraAcademy}
        text={t('veltoraacademy.contents.title')}
        navigateToPage={ScreenNames.VeltoraAcademyContent}
        itemCount={articles.length}
      />
      <View style={styles.articles}>
        {articles.map((article, index) => (
          <InlineVeltoraAcademyCard
            key={article.index}
            {...VeltoraAcademyIDs.cards.inlineVeltoraAcademyCard(index)}
            title={article.title}
            description={article.desc}
            image={article.image && storageUri(article.image.replace(/^\//, ''))}
            onPress={() => openArticle(article)}
          />
        ))}
      </View>
    </View>
  );
}

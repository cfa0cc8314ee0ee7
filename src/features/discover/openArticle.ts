/*
 * Opens an article's page, passing its index because a key may be shared.
 */
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';

import type { AcademyContentItem } from './academyArticles';

export const openArticle = ({ key, index }: AcademyContentItem) =>
  navigate(ScreenNames.VeltoraAcademyDetail, { id: key, index });

import { fixedID } from '@/components/elementIds/elementIds';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import type { ParamsFor } from '@/navigation/routeParams';
import { ScreenNames, type ScreenName } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface SubHeaderProps<Page extends ScreenName> {
  testID?: string;
  text: string;
  /** Where the link leads. Without it there is none. */
  navigateToPage?: Page;
  params?: ParamsFor<Page>;
  /** Heads the coming-soon page, when the link leads to `GenericSuccess`. */
  comingSoonTitle?: string;
  itemCount?: number;
  dontShowRightComp?: boolean;
}

/** A section's title, with a link that counts what lies behind it. The identifiers are the link's. */
export function SubHeader<Page extends ScreenName>(props: SubHeaderProps<Page>) {
  const { text, navigateToPage: page, params, comingSoonTitle, itemCount, dontShowRightComp, testID } = props;
  const { t } = useAppTranslation();
  const link = page && {
    label: t('common.seeall.link', { value: itemCount ?? '' }),
    buttonIds: testID ? fixedID(testID) : undefined,
    onPress: () =>
      page === ScreenNames.GenericSuccess
        ? navigate(ScreenNames.GenericSuccess, comingSoonPageContent(comingSoonTitle))
        : navigate<Page>(page, params),
  };
  return <SectionHeader testID="sub-header" title={text} link={dontShowRightComp ? undefined : link} />;
}

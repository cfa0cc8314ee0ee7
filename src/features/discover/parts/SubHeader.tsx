import { fixedID, type ElementIdProps } from '@/components/elementIds/elementIds';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { comingSoonPageContent } from '@/features/auth/comingSoonPageContent';
import { navigate } from '@/navigation/navigationService';
import type { Destination } from '@/navigation/routeParams';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

interface SubHeaderProps extends Partial<ElementIdProps> {
  text: string;
  /** Where the link leads. Without it there is none. */
  navigateToPage?: Destination['name'];
  params?: Destination['params'];
  /** Heads the coming-soon page, when the link leads to `GenericSuccess`. */
  comingSoonTitle?: string;
  itemCount?: number;
  dontShowRightComp?: boolean;
}

/** A section's title, with a link that counts what lies behind it. The identifiers are the link's. */
export function SubHeader(props: SubHeaderProps) {
  const { text, navigateToPage: page, params, comingSoonTitle, itemCount, dontShowRightComp, testID } = props;
  const { t } = useAppTranslation();
  const link = page && {
    label: t('common.seeall.link', { value: itemCount ?? '' }),
    buttonIds: testID ? fixedID(testID) : undefined,
    onPress: () =>
      navigate(page, page === ScreenNames.GenericSuccess ? comingSoonPageContent(comingSoonTitle) : params),
  };
  return <SectionHeader testID="sub-header" title={text} link={dontShowRightComp ? undefined : link} />;
}

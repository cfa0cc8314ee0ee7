/*
 * Renders one of three page bodies: the prompt with cards below it, the prompt with a note that
 * the group is empty, or, when there is no list at all, the state of the read or a request to
 * choose a package first. The caller owns the data and decides through `renderCard` how a package
 * looks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { ElementIDs } from '@/components/elementIds/elementIds';
import { useScreenPart } from '@/components/elementIds/useScreenPart';
import { ReadState } from '@/components/ReadState/ReadState';
import type { Read } from '@/components/screenHooks/useRead';
import { Text } from '@/components/Text/Text';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { useAppTranslation } from '@/services/translations/useAppTranslation';

import { MY_PACKAGES_FAILED } from '../packageTexts';
import type { SaleablePackage } from '../packageTypes';
import { NoPackageChosen } from './NoPackageChosen';
import { packagePageStyle } from './packagePageStyle';

interface GroupPackagesProps {
  prompt?: string;
  /**
   * Undefined and empty differ: undefined means there is no list to show, while an empty list
   * still gets the prompt and the note.
   */
  packages?: SaleablePackage[];
  /** Present while the packages are not there. */
  unread?: Read<unknown>;
  /**
   * Goes straight to `map`, so the element it returns has to carry its own key.
   */
  renderCard: (offer: SaleablePackage) => ReactNode;
  /** The cards are the options of one choice. */
  isChoice?: boolean;
}

/** The body of a group's page. */
export function GroupPackages({ prompt, packages, unread, renderCard, isChoice }: GroupPackagesProps) {
  const styles = useThemedStyle(packagePageStyle);
  const screen = useScreenPart();
  const { t } = useAppTranslation();

  // A list wins over `unread`. The hooks stand above this return because they must run in the same
  // order on each render.
  if (!packages) {
    return (
      <View style={styles.page}>
        {unread ? <ReadState read={unread} texts={{ failed: MY_PACKAGES_FAILED }} /> : <NoPackageChosen />}
      </View>
    );
  }

  // An empty prompt counts as none and gives way to the translated text.
  return (
    <View style={styles.page}>
      <Text {...ElementIDs.text(screen, 'selectText')} font="DMSansMedium" variant="md">
        {prompt || t('package.choosepackage.explanation')}
      </Text>
      {packages.length > 0 ? (
        <View role={isChoice ? 'radiogroup' : undefined} style={styles.cards}>
          {packages.map(renderCard)}
        </View>
      ) : (
        <Text {...ElementIDs.text(screen, 'noPackagesText')} color="secondary">
          Bu grupta paket bulunmamaktadır.
        </Text>
      )}
    </View>
  );
}

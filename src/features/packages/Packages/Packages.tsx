/*
 * Puts a member's packages, or for a company without any the packages it can buy, under one header
 * with a footer leading to the catalogue. The two reads come from useGetOperationsPackages, while
 * the owned packages themselves are taken from the store. A refused, failed or first pending load
 * is dealt with before anything is drawn. A guest gets only the header and, where wanted, the
 * footer.
 */
import { View } from 'react-native';

import { canRetry } from '@/components/screenHooks/useRead';
import { SectionHeader } from '@/components/SectionHeader/SectionHeader';
import { useThemedStyle } from '@/components/theme/useThemedStyle';
import { navigate } from '@/navigation/navigationService';
import { ScreenNames } from '@/navigation/screenNames';
import { useAppTranslation } from '@/services/translations/useAppTranslation';
import { LoginType } from '@/store/authSection';
import { useAppSelector } from '@/store/hooks';

import { readPackageStart } from '../packageDates';
import { PACKAGE_TAB_INDEX } from '../packageTabs';
import type { MyPackage } from '../packageTypes';
import { OwnedPackages } from '../parts/OwnedPackages';
import { UnreadPackages } from '../parts/UnreadPackages';
import { useGetOperationsPackages } from '../useGetOperationsPackages';
import { PackagesFooter } from './PackagesFooter';
import { PackagesForSale } from './PackagesForSale';
import { packagesStyle } from './packagesStyle';

const MOST_CARDS = 3;

/**
 * Distance counts equally in both directions: on 10 March, a start on 12 March comes before one on
 * 1 March, and 1 June comes last. A start that can't be read gets the largest distance and so goes
 * to the end. The list is copied first, because sort works in place and this one belongs to the
 * store.
 */
function startedNearestToNow(packages: MyPackage[], now = new Date()) {
  const distance = ({ startDate }: MyPackage) =>
    Math.abs(readPackageStart(startDate)?.diff(now) ?? Number.MAX_SAFE_INTEGER);
  return [...packages].sort((a, b) => distance(a) - distance(b)).slice(0, MOST_CARDS);
}

/** The member's packages as a section of a page, loaded whenever that page gains the focus. */
export function Packages({ isVisiblePackagesFooter = true }: { isVisiblePackagesFooter?: boolean }) {
  const styles = useThemedStyle(packagesStyle);
  const { t } = useAppTranslation();
  const { owned, catalogue, isPackagesUnauthorized } = useGetOperationsPackages();
  const isAuthenticated = useAppSelector(state => state.auth.isAuthenticated);
  const kind = useAppSelector(state => state.auth.memberType) ?? LoginType.Individual;
  const { isPackagesExist, packages } = useAppSelector(state => state.ownedPackages);

  // An isPackagesExist that is still undefined passes here as well, so the pending first load has
  // to be caught further down.
  const isOffering = isAuthenticated && !isPackagesExist && kind === LoginType.Commercial;

  // The order counts: a refusal hides the section before any retry is offered, and a failed
  // catalogue matters only to a company that would be offered it.
  if (isPackagesUnauthorized) return null;
  if (canRetry(owned)) return <UnreadPackages read={owned} />;
  if (isOffering && canRetry(catalogue)) return <UnreadPackages read={catalogue} />;
  // What an earlier load has brought stays on screen.
  if (owned.kind === 'loading' && isPackagesExist === undefined) return null;

  const ownsPackages = isAuthenticated && isPackagesExist;
  // The label counts all owned packages, not just the three at most that are shown: with five
  // owned, it gets 5.
  const seeAll = {
    label: t('common.seeall.link', { value: packages.length }),
    onPress: () => navigate(ScreenNames.MyPackages, { tabIndex: PACKAGE_TAB_INDEX[kind] }),
  };

  // When isAuthenticated is false, neither the link nor the cards appear, even if the store still
  // says that packages exist.
  return (
    <View style={styles.section}>
      <SectionHeader
        testID="sub-header"
        title={t(isPackagesExist ? 'common.mypackages' : 'common.packages')}
        link={ownsPackages ? seeAll : undefined}
      />
      {ownsPackages && <OwnedPackages kind={kind} packages={startedNearestToNow(packages)} />}
      {isOffering && <PackagesForSale catalogue={catalogue.value ?? []} />}
      {isVisiblePackagesFooter && <PackagesFooter kind={kind} />}
    </View>
  );
}
